/*
 * Puts one dish on screen for adding or changing, with its state kept in two hooks. useDishForm
 * supplies the draft, its field errors and the reload, and its whole result goes on to
 * useDishTasks, which supplies saving, photo picking and the guard rendered last. The refs of the
 * text inputs are created here because both sides use them: the form receives them, and the tasks
 * receive a function that focuses one. Until there is a form, the body shows a placeholder or a
 * failure with a retry; a failure can also stand above a form that is already there.
 */
import { SuiteButton, SuiteScreenHeader, SuiteStickyBar, useSuiteLayout } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { FootedPage } from "@/kit/footed-page";
import { ReadFailure } from "@/kit/load-error";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import type { ItemFieldErrors } from "./item-field-errors";
import { ItemForm } from "./item-form";
import { ItemPlaceholder } from "./item-placeholder";
import { useDishForm } from "./use-dish-form";
import { useDishTasks } from "./use-dish-tasks";

/**
 * Caps the page on tablets. The save bar takes off the gutter on both sides, so a gutter of 24
 * leaves it 712, and Math.max keeps a huge gutter from making that negative.
 */
const CONTENT_WIDTH = 760;

type ItemEditorProps = {
  /**
   * Null opens the editor for a new dish. The title goes by the dishId that the hook returns, not
   * by this prop.
   */
  itemId: number | null;
  /** The section that a new dish begins with, where there is such a one. */
  wantedSection: number | null;
};

/** Adds a dish, or changes the one with the given id. */
export function ItemEditor({ itemId, wantedSection }: ItemEditorProps) {
  const { t } = useTranslation();
  const { contentMaxWidth, isTablet, pageGutter } = useSuiteLayout();
  const maxWidth = isTablet ? CONTENT_WIDTH : contentMaxWidth;
  const router = useRouter();
  const dish = useDishForm(itemId, wantedSection);
  // While `form` is undefined there is no save bar, and a failure is shown as one without content.
  const { form, dishId, error, errors, edit, load } = dish;
  const name = useRef<TextInputInstance>(null);
  const price = useRef<TextInputInstance>(null);
  const prep = useRef<TextInputInstance>(null);
  const fields = { name, price, prep };
  /** Leads to the first field that has to be mended; answers whether there is one. */
  const focusField = (found: ItemFieldErrors) => {
    // The order of this list decides which field wins, not the order of the errors. With section
    // and price both wrong, price gets the focus and the answer is true; with allergens alone the
    // answer is false, since section and allergens have no text input here.
    const field = (["name", "price", "prep"] as const).find((each) => found[each]);
    if (field) fields[field].current?.focus();
    return field !== undefined;
  };
  const tasks = useDishTasks(dish, focusField);
  const { isSaving, isPhotoBusy } = tasks;
  // Stays undefined without an error, because the placeholder appears when both form and message
  // are missing.
  const message = error === undefined ? undefined : messageFromApiError(error, t);

  return (
    <FootedPage
      maxWidth={maxWidth}
      isBusy={isSaving}
      header={
        <View
          style={{ alignSelf: "center", width: "100%", maxWidth, paddingHorizontal: pageGutter }}
        >
          <SuiteScreenHeader
            title={
              dishId === null
                ? t("suite.restaurant.menu.addTitle")
                : t("suite.restaurant.menu.editTitle")
            }
            backLabel={t("suite.restaurant.menu.back")}
            backVariant="white"
            backDisabled={isSaving || isPhotoBusy}
            onBack={() => popTo(router, routes.menu)}
          />
        </View>
      }
      footer={
        form && (
          <SuiteStickyBar
            contentMaxWidth={isTablet ? Math.max(0, CONTENT_WIDTH - 2 * pageGutter) : undefined}
          >
            <SuiteButton
              label={t("suite.restaurant.menu.saveItem")}
              fullWidth
              loading={isSaving}
              disabled={isPhotoBusy || form.sections.length === 0}
              onPress={tasks.onSave}
            />
          </SuiteStickyBar>
        )
      }
    >
      {message && (
        <ReadFailure
          hasContent={form !== undefined}
          title={message}
          retryLabel={t("suite.restaurant.menu.retry")}
          onRetry={() => void load()}
        />
      )}
      {form && (
        <ItemForm
          form={form}
          errors={errors}
          edit={edit}
          disabled={isSaving}
          fields={fields}
          isPhotoBusy={isPhotoBusy}
          onPickPhoto={tasks.onPickPhoto}
          onReload={() => void load()}
        />
      )}
      {!form && !message && <ItemPlaceholder />}
      {tasks.guard}
    </FootedPage>
  );
}
