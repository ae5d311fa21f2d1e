import { SuiteEmptyState, SuiteScreen } from "@tamzo/suite-ui";
import * as SplashScreen from "expo-splash-screen";
import { Component, type ErrorInfo, Fragment, type ReactNode } from "react";
import { AccessibilityInfo, View } from "react-native";
import { i18n } from "@/lib/i18n";
import { reportClientError } from "./telemetry";

/**
 * No order rings meanwhile. Without the app nothing keeps the screen on: some tablets go dark after
 * 15 s, and then no timer runs.
 */
const RETRY_AFTER_MS = 10_000;

type BoundaryState = { hasCrashed: boolean; recovery: number };

/** Shows a way on when drawing fails. Each retry builds everything below anew. */
export class RootErrorBoundary extends Component<{ children: ReactNode }, BoundaryState> {
  override state: BoundaryState = { hasCrashed: false, recovery: 0 };
  private nextRetry?: ReturnType<typeof setTimeout>;

  static getDerivedStateFromError(): Partial<BoundaryState> {
    return { hasCrashed: true };
  }

  /** Anything can be thrown, nothing at all included. */
  override componentDidCatch(error: Partial<Error> | undefined, { componentStack }: ErrorInfo) {
    // A failure during start-up would stay hidden behind the splash screen.
    void SplashScreen.hideAsync().catch(() => {});
    void reportClientError({
      severity: "UI",
      message: error?.message || "RootErrorBoundary",
      stack: error?.stack,
      componentStack,
      diagnostics: { source: "RootErrorBoundary" },
    });
    AccessibilityInfo.announceForAccessibility(i18n.t("suite.crash.title"));
    clearTimeout(this.nextRetry);
    this.nextRetry = setTimeout(this.retry, RETRY_AFTER_MS);
  }

  override componentWillUnmount() {
    clearTimeout(this.nextRetry);
  }

  retry = () => {
    clearTimeout(this.nextRetry);
    this.setState(({ recovery }) => ({ hasCrashed: false, recovery: recovery + 1 }));
  };

  override render() {
    const { hasCrashed, recovery } = this.state;
    if (!hasCrashed) return <Fragment key={recovery}>{this.props.children}</Fragment>;
    return (
      <SuiteScreen
        scroll
        contentMaxWidth={640}
        contentStyle={{ flexGrow: 1, justifyContent: "center" }}
      >
        <View accessible={false}>
          <SuiteEmptyState
            iconName="shield"
            tone="danger"
            title={i18n.t("suite.crash.title")}
            body={i18n.t("suite.crash.body")}
            actionLabel={i18n.t("suite.crash.retry")}
            onAction={this.retry}
          />
        </View>
      </SuiteScreen>
    );
  }
}
