import { SuiteScreen, type SuiteScreenProps, useSuiteTheme } from "@tamzo/suite-ui";

/** Its parts are equally far apart, so what stands below a header does so at one height everywhere. */
export function ScrollingPage({ contentStyle, ...screen }: Omit<SuiteScreenProps, "scroll">) {
  const { space } = useSuiteTheme();
  return <SuiteScreen {...screen} scroll contentStyle={[{ gap: space[16] }, contentStyle]} />;
}
