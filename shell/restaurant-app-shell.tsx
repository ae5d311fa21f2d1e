/*
 * Stacks the providers, gates and overlays around the navigation stack, and ties telemetry and the
 * system's background colour to the life of the shell. The nesting counts: KitchenProvider wraps
 * the screens, the new order alert and KeepScreenOn, but not the connectivity gate and the
 * permission prompt beside it.
 */
import {
  SuitePhoneFrame,
  SuiteSystemChrome,
  useSuiteStackScreenOptions,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { StatusBar } from "expo-status-bar";
import { setBackgroundColorAsync } from "expo-system-ui";
import { useEffect } from "react";
import { KitchenProvider } from "@/lib/kitchen";
import { Stack } from "@/navigation/stack";
import { AppBootstrap } from "./app-bootstrap";
import { AuthGate } from "./auth-gate";
import { ConnectivityGate } from "./connectivity/connectivity-gate";
import { GestureRoot } from "./gesture-root";
import { KeepScreenOn } from "./keep-screen-on";
import { NewOrderAlertHost } from "./new-order-alert/new-order-alert-host";
import { PushPermissionPromptHost } from "./push-permission-prompt-host";
import { RootErrorBoundary } from "./root-error-boundary";
import { SessionToasts } from "./session-toasts";
import { installClientTelemetry } from "./telemetry";

/** All layers of the app around its screens; what comes later lies above. */
export function RestaurantAppShell() {
  const { canvas } = useSuiteTheme().colors;
  const screenOptions = useSuiteStackScreenOptions("none");

  // What the installation returns goes to React as the effect's cleanup.
  useEffect(() => installClientTelemetry(), []);
  useEffect(() => {
    // Runs again when the theme's canvas changes; a failed call is swallowed and leaves no
    // unhandled rejection.
    void setBackgroundColorAsync(canvas).catch(() => {});
  }, [canvas]);

  // SessionToasts replaces the toast context for the screens alone; the alert and the permission
  // prompt keep the outer one. StatusBar and SuiteSystemChrome lie outside the error boundary, so
  // they stay while it shows its crash screen.
  return (
    <GestureRoot style={{ flex: 1, backgroundColor: canvas }}>
      <StatusBar style="dark" animated />
      <AppBootstrap>
        <RootErrorBoundary>
          <SuitePhoneFrame>
            <AuthGate>
              <KitchenProvider>
                <SessionToasts>
                  <Stack screenOptions={screenOptions} />
                </SessionToasts>
                <NewOrderAlertHost />
                <KeepScreenOn />
              </KitchenProvider>
              <ConnectivityGate />
              <PushPermissionPromptHost />
            </AuthGate>
          </SuitePhoneFrame>
        </RootErrorBoundary>
      </AppBootstrap>
      <SuiteSystemChrome />
    </GestureRoot>
  );
}
