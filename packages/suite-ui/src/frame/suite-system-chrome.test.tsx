/*
 * Draws the chrome with a top inset of 24 and no others, and expects one strip of that height.
 */
import { render, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { SuiteSystemChrome } from "./suite-system-chrome";

test("only a system bar that the window reaches under gets a strip", async () => {
  await render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <SuiteSystemChrome />
    </SafeAreaInsetsContext>,
  );
  // The strips are hidden from accessibility, so a plain query would miss them and find null even
  // for one that is drawn.
  const strip = (name: string) =>
    screen.queryByTestId(`suite-system-${name}-surface`, { includeHiddenElements: true });
  expect(strip("status")).toHaveStyle({ height: 24, backgroundColor: "#F2FAF6" });
  expect(strip("navigation")).toBeNull();
});
