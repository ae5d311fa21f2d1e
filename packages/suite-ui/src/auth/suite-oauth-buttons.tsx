/*
 * Shows a divider with a caption and, below it, the Google sign-in button. With an Android or web
 * client id the button is driven by the sign-in hook; without either it stays pressable and
 * reports that Google isn't configured. Both ways end in the same row, which just draws what it is
 * told. The outcome reaches the caller through the callbacks: a token, an error message, or a
 * change of the busy state.
 */
import { View } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { GoogleMark } from "./google-mark";
import { SocialButton } from "./social-button";
import { useGoogleSignIn } from "./use-google-sign-in";

export type SuiteOAuthButtonsProps = {
  googleWebClientId?: string;
  googleAndroidClientId?: string;
  googleIosClientId?: string;
  googleLabel: string;
  dividerLabel: string;
  googleNotConfiguredMessage: string;
  googleFailedMessage: string;
  disabled?: boolean;
  /** Its promise settles when the caller has done with the token. */
  onGoogleToken: (idToken: string) => Promise<unknown>;
  /**
   * The error comes along when the prompt threw or the token's promise rejected. Timeouts,
   * unusable answers and missing configuration bring the message alone.
   */
  onError: (message: string, error?: unknown) => void;
  /**
   * Gets true when an attempt starts and false when it ends, so a form can lock its other fields
   * meanwhile. It isn't called where Google isn't configured.
   */
  onBusyChange?: (busy: boolean) => void;
  /** Counts only where Google isn't configured; else the buttons know by themselves. */
  busy?: "google" | null;
  /** For the platform's other apps; unused on Android and in the browser. */
  googleNeedsHttpsMessage?: string;
  appleLabel?: string;
  appleUnavailableMessage?: string;
  appleFailedMessage?: string;
  onAppleToken?: (idToken: string) => Promise<unknown>;
};

/** Offers to sign in with another provider's account. */
export function SuiteOAuthButtons(props: SuiteOAuthButtonsProps) {
  // An empty id counts as missing, and an iOS id alone isn't enough. Choosing between two
  // components, instead of calling the hook under a condition, keeps React's rule that hooks run
  // in the same order on each render.
  if (props.googleAndroidClientId || props.googleWebClientId) {
    return <GoogleEnabledButtons {...props} />;
  }
  return (
    <OAuthButtonRow
      {...props}
      ready
      busy={props.busy === "google"}
      onGoogle={() => props.onError(props.googleNotConfiguredMessage)}
    />
  );
}

function GoogleEnabledButtons(props: SuiteOAuthButtonsProps) {
  const { ready, busy, start } = useGoogleSignIn({
    webClientId: props.googleWebClientId,
    androidClientId: props.googleAndroidClientId,
    iosClientId: props.googleIosClientId,
    failedMessage: props.googleFailedMessage,
    onToken: props.onGoogleToken,
    onError: props.onError,
    onBusyChange: props.onBusyChange,
  });
  // The hook's busy must follow the spread, or the caller's busy prop would replace it and the
  // spinner would miss the running attempt.
  return <OAuthButtonRow {...props} ready={ready} busy={busy} onGoogle={start} />;
}

type OAuthButtonRowProps = Pick<
  SuiteOAuthButtonsProps,
  "disabled" | "dividerLabel" | "googleLabel"
> & { ready: boolean; busy: boolean; onGoogle: () => void };

/**
 * Locks the button while the form is disabled, an attempt runs or the request isn't ready yet. The
 * unconfigured case passes ready, so that a press can bring up its message.
 */
function OAuthButtonRow({
  disabled = false,
  dividerLabel,
  googleLabel,
  ready,
  busy,
  onGoogle,
}: OAuthButtonRowProps) {
  const { colors, space } = useSuiteTheme();
  // Equal flex on both rules keeps the caption centred; it can shrink and wrap to two lines when
  // space is short.
  const line = { flex: 1, height: 1, backgroundColor: colors.border };
  return (
    <View style={{ width: "100%", gap: space[16] }}>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          gap: space[12],
          paddingVertical: space[8],
        }}
      >
        <View style={line} />
        <SuiteText
          variant="caption"
          tone="inkMuted"
          numberOfLines={2}
          style={{ flexShrink: 1, textAlign: "center" }}
        >
          {dividerLabel}
        </SuiteText>
        <View style={line} />
      </View>
      <View style={{ flexDirection: "row", flexWrap: "wrap", width: "100%", gap: space[12] }}>
        <SocialButton
          label={googleLabel}
          icon={
            <View style={{ transform: [{ translateY: 1 }] }}>
              <GoogleMark />
            </View>
          }
          disabled={disabled || busy || !ready}
          busy={busy}
          onPress={onGoogle}
        />
      </View>
    </View>
  );
}
