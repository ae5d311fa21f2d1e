import { useSuiteToast } from "@tamzo/suite-ui";
import { useNavigation, useRouter } from "expo-router";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { routes } from "@/navigation/routes";

export type ResetRequest = ReturnType<typeof useResetRequest>;

/** What both steps of a password reset do: ask the platform, and end at the sign-in. */
export function useResetRequest() {
  const toast = useSuiteToast();
  const router = useRouter();
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();
  return {
    isBusy,
    send: run,
    finish(message: string) {
      toast.show({ tone: "success", title: message });
      // The phone's own way back works during a request too, and may have led anywhere.
      if (navigation.isFocused()) router.dismissTo(routes.login);
    },
  };
}
