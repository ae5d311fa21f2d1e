import { useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import {
  EMPTY_FORM,
  type FaultyField,
  type FormFaults,
  isChanged,
  type PromotionForm,
  readForm,
} from "./promotion-form";
import { useBranchCurrency } from "./use-branch-currency";

const TEXT_FIELDS = ["code", "value", "minOrder", "maxRedemptions"] as const;
type TextField = (typeof TEXT_FIELDS)[number] | "description";

/** The faults that an edit settles; all others keep standing until the next attempt. */
const SETTLED_BY: Partial<Record<keyof PromotionForm, FaultyField[]>> = {
  code: ["code"],
  type: ["value"],
  value: ["value"],
  minOrder: ["minOrder"],
  maxRedemptions: ["maxRedemptions"],
  startsAt: ["startsAt", "endsAt"],
  endsAt: ["endsAt"],
};

export type PromotionEditor = ReturnType<typeof usePromotionForm>;

/** A new promotion while staff write it. */
export function usePromotionForm() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const { currency, readAgain } = useBranchCurrency();
  const locale = useMarketSnapshot((market) => market.locale);
  const [form, setForm] = useState(EMPTY_FORM);
  const [faults, setFaults] = useState<FormFaults>({});
  const inputs = useRef<Partial<Record<TextField, TextInputInstance | null>>>({});
  const { isBusy, run } = useOneAtATime();
  const { guard, leave } = useLeaveGuard({ hasChanges: isChanged(form) && !isBusy });

  const focus = (field: TextField) => inputs.current[field]?.focus();

  function submit() {
    if (!currency) {
      toast.show({ tone: "danger", title: t("suite.restaurant.promos.currencyMissing") });
      readAgain();
      return;
    }
    const read = readForm(form, { currency, locale });
    setFaults(read.faults ?? {});
    if (read.faults) {
      const first = TEXT_FIELDS.find((field) => read.faults[field]);
      const dateFault = read.faults.startsAt ?? read.faults.endsAt;
      if (first) focus(first);
      else if (dateFault) toast.show({ tone: "warning", title: t(dateFault) });
      return;
    }
    run(async () => {
      await api.createPromotion({ ...read.draft, tenantId });
      toast.show({ tone: "success", title: t("suite.restaurant.promos.created") });
      leave(() => popTo(router, routes.promotions));
    });
  }

  return {
    form,
    currency,
    locale,
    isBusy,
    guard,
    submit,
    focus,
    faultOf: (field: FaultyField) => faults[field] && t(faults[field]),
    edit: (changes: Partial<PromotionForm>) => {
      setForm((held) => ({ ...held, ...changes }));
      const settled = (Object.keys(changes) as (keyof PromotionForm)[]).flatMap(
        (field) => SETTLED_BY[field] ?? [],
      );
      setFaults((held) => ({
        ...held,
        ...Object.fromEntries(settled.map((field) => [field, undefined])),
      }));
    },
    inputRef: (field: TextField) => (input: TextInputInstance | null) => {
      inputs.current[field] = input;
    },
  };
}
