import { type PromotionDraft, StoreApiError } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { isPassingFault } from "@/lib/api/passing-fault";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isSameValue } from "@/lib/same-value";
import { popTo, routes } from "@/navigation/routes";
import { ownPromotions } from "../own-promotions";
import {
  EMPTY_FORM,
  type FormFaults,
  isChanged,
  type PromotionForm,
  readForm,
} from "./promotion-form";
import { isSameOffer } from "./same-offer";
import { useBranchCurrency } from "./use-branch-currency";

/** In the order in which they stand on the screen. */
const TEXT_FIELDS = ["code", "description", "value", "minOrder", "maxRedemptions"] as const;
type TextField = (typeof TEXT_FIELDS)[number];

/** An edit settles the fault of its own field, and of this one. */
const ALSO_SETTLES: Partial<Record<keyof PromotionForm, keyof PromotionForm>> = {
  type: "value",
  startsAt: "endsAt",
};

export type PromotionEditor = ReturnType<typeof usePromotionForm>;

/** A new promotion while staff write it. */
export function usePromotionForm() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const { currency, readCurrency } = useBranchCurrency();
  const locale = useMarketSnapshot((market) => market.locale);
  const [form, setForm] = useState(EMPTY_FORM);
  const [faults, setFaults] = useState<FormFaults>({});
  const inputs = useRef<Partial<Record<TextField, TextInputInstance | null>>>({});
  const { isBusy, run, complain } = useOneAtATime();
  const { guard, leave } = useLeaveGuard({ hasChanges: isChanged(form) && !isBusy });
  /** The last one that was sent without the platform accepting or refusing it. */
  const unanswered = useRef<ReturnType<typeof checkedDraft>>(undefined);

  const focus = (field: TextField) => inputs.current[field]?.focus();
  const faultOf = (field: keyof PromotionForm) => faults[field] && t(faults[field]);

  function edit(changes: Partial<PromotionForm>) {
    setForm((held) => ({ ...held, ...changes }));
    const edited = Object.keys(changes) as (keyof PromotionForm)[];
    const settled = edited.flatMap((field) => [field, ALSO_SETTLES[field] ?? field]);
    setFaults((held) => ({
      ...held,
      ...Object.fromEntries(settled.map((field) => [field, undefined])),
    }));
  }

  /** What there is to send; undefined when staff have to correct something first. */
  function checkedDraft(code: string) {
    const read = readForm(form, { currency: code, locale });
    setFaults(read.faults ?? {});
    if (!read.faults) return read.draft;
    const first = TEXT_FIELDS.find((field) => read.faults[field]);
    const dateFault = read.faults.startsAt ?? read.faults.endsAt;
    if (first) focus(first);
    else if (dateFault) complain({ tone: "warning", title: t(dateFault) });
    return undefined;
  }

  async function create(draft: ReturnType<typeof checkedDraft>) {
    if (!draft) return;
    try {
      await api.createPromotion({ ...draft, tenantId });
    } catch (error) {
      if (isPassingFault(error)) unanswered.current = draft;
      const isTaken = error instanceof StoreApiError && error.statusCode === 409;
      // The code may be taken by this very offer: an earlier attempt got through unheard.
      const isRepeated = isTaken && isSameValue(draft, unanswered.current);
      if (!isRepeated || !(await isListed(draft, tenantId))) throw error;
    }
    toast.show({ tone: "success", title: t("suite.restaurant.promos.created") });
    leave(() => popTo(router, routes.promotions));
  }

  function submit() {
    if (currency) {
      const draft = checkedDraft(currency);
      if (draft) run(() => create(draft));
      return;
    }
    // Staff were quicker than the first read, or it failed.
    run(async () => {
      const code = await readCurrency();
      if (code) await create(checkedDraft(code));
      else toast.show({ tone: "danger", title: t("suite.restaurant.promos.currencyMissing") });
    });
  }

  return {
    form,
    currency,
    locale,
    isBusy,
    guard,
    submit,
    edit,
    /** What a field needs to know of the form. */
    textField: (field: TextField) => ({
      ref: (input: TextInputInstance | null) => {
        inputs.current[field] = input;
      },
      value: form[field],
      onChangeText: (text: string) => edit({ [field]: text }),
      error: faultOf(field),
      editable: !isBusy,
    }),
    dayField: (field: "startsAt" | "endsAt") => ({
      value: form[field],
      onChange: (day: string) => edit({ [field]: day }),
      error: faultOf(field),
      editable: !isBusy,
    }),
    /** The keyboard's own button leads on to the next field. */
    leadTo: (field: TextField) => ({
      returnKeyType: "next" as const,
      submitBehavior: "submit" as const,
      onSubmitEditing: () => focus(field),
    }),
  };
}

async function isListed(draft: PromotionDraft, tenantId = ""): Promise<boolean> {
  const page = await api.listPromotionsPage(tenantId);
  // The newest may come last.
  const { items } =
    page.total > page.items.length
      ? await api.listPromotionsPage(tenantId, { size: page.total })
      : page;
  const own = ownPromotions(items, tenantId, { currency: draft.currency });
  return own.some((promotion) => isSameOffer(promotion, draft));
}
