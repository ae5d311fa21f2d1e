import { api } from "@/lib/api";
import { installClientTelemetry } from ".";

type Handler = (error: unknown, isFatal?: boolean) => void;

test.each([
  { thrown: new Error("No such dish"), message: "No such dish", hasStack: true },
  {
    thrown: { message: "Out of paper", stack: "at print" },
    message: "Out of paper",
    hasStack: true,
  },
  { thrown: "Out of time", message: "Out of time", hasStack: false },
  { thrown: undefined, message: "ErrorUtils", hasStack: false },
  { thrown: "Out of date", message: "Out of date", hasStack: false, isDevelopment: true },
])("a crash by $thrown is reported, and is fatal only in development", async (crash) => {
  const { isDevelopment = false } = crash;
  Object.assign(globalThis, { __DEV__: isDevelopment });
  const earlier = jest.fn();
  // Starts as the earlier handler, so installing finds it and replaces this variable with its own.
  let handler: Handler = earlier;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: Handler) => {
        handler = next;
      },
    },
  });
  jest.spyOn(api, "reportClientHeartbeat").mockResolvedValue(undefined as never);
  const report = jest.spyOn(api, "reportClientError").mockResolvedValue(undefined as never);
  report.mockClear();
  const remove = installClientTelemetry();
  handler(crash.thrown, true);
  // The report passes through asynchronous storage before it reaches the API, so the test gives it
  // a moment.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // Without this the next case would get the existing installation back and its handler would
  // never be set.
  remove();
  const sent = report.mock.lastCall?.[0];
  expect([sent?.message, Boolean(sent?.stack)]).toEqual([crash.message, crash.hasStack]);
  expect(sent?.diagnostics).toMatchObject({ isFatal: true });
  expect(earlier).toHaveBeenCalledWith(crash.thrown, isDevelopment);
});
