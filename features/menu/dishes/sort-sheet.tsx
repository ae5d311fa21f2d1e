/*
 * Offers the three orders of the dish list as radio buttons in a sheet. It keeps no state: the
 * order and the visibility come from the parent, and a choice goes back through the callbacks.
 */
import { SuiteRadioGroup, SuiteSheet } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { MenuSort } from "../model";

type SortSheetProps = {
  visible: boolean;
  sort: MenuSort;
  onSort: (sort: MenuSort) => void;
  onClose: () => void;
};

export function SortSheet({ visible, sort, onSort, onClose }: SortSheetProps) {
  const { t } = useTranslation();
  return (
    <SuiteSheet visible={visible} title={t("suite.restaurant.menu.sortTitle")} onClose={onClose}>
      <SuiteRadioGroup
        accessibilityLabel={t("suite.restaurant.menu.sortTitle")}
        value={sort}
        options={[
          { value: "popular", label: t("suite.restaurant.menu.sortPopular") },
          { value: "name", label: t("suite.restaurant.menu.sortName") },
          { value: "price", label: t("suite.restaurant.menu.sortPrice") },
        ]}
        onChange={(chosen) => {
          // A choice is final, so there is no button to confirm it: the order is handed over and
          // the sheet closes in the same press.
          onSort(chosen);
          onClose();
        }}
      />
    </SuiteSheet>
  );
}
