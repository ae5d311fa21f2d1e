/*
 * Tests how names become letters, how sources become picture keys, and how images and avatars fall
 * back. Fake timers check the 8 seconds that a picture has to load, to the millisecond.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AppState, type AppStateStatus, Text } from "react-native";
import { monogram } from "./monogram";
import { readPicture } from "./picture";
import { SuiteAvatar } from "./suite-avatar";
import { SuiteImage } from "./suite-image";

// Several words give the first letters of the first and the last, a single word its first two
// characters. A blank name gives a dot, and an emoji counts as one character.
test.each([
  ["Amira Haddad", "AH"],
  ["old town noodle bar", "OB"],
  ["amira", "AM"],
  ["  ", "•"],
  ["🍜 bar", "🍜B"],
])("%j stands as %s", (name, letters) => {
  expect(monogram(name)).toBe(letters);
});

// An entry with an empty address is passed over for the next one. A number, or an object without
// an address, is a picture that comes with the app; blank text, an empty list and null are
// missing.
test.each([
  { source: " https://a.example/1.png ", key: "https://a.example/1.png" },
  { source: [{ uri: "" }, { uri: "https://a.example/2.png" }], key: "https://a.example/2.png" },
  { source: 7, key: "7" },
  { source: { blurhash: "L" }, key: "local-image" },
  { source: "  ", key: "missing-image" },
  { source: [], key: "missing-image" },
  { source: null, key: "missing-image" },
])("$source is the picture $key", ({ source, key }) => {
  expect(readPicture(source)).toMatchObject({ key, isMissing: key === "missing-image" });
});

describe("a picture", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // Runs inside act, so that what a timer changes is rendered before the next check.
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const dish = (source: string | number) => (
    <SuiteImage source={source} testID="dish" fallback={<Text>No picture</Text>} />
  );
  const isGivenUp = () => screen.queryByText("No picture") !== null;

  test("is given up after 8 seconds without an answer, and the next one gets its own", async () => {
    await render(dish("https://a.example/1.png"));
    await wait(7999);
    expect(isGivenUp()).toBe(false);
    await wait(1);
    expect(isGivenUp()).toBe(true);
    // A new source must clear the failure of the old one and start its own full wait.
    await screen.rerender(dish("https://a.example/2.png"));
    await wait(7999);
    expect(isGivenUp()).toBe(false);
    // Once loaded, the picture has to stay, even after its 8 seconds are over.
    await fireEvent(screen.getByTestId("dish"), "load", { nativeEvent: {} });
    await wait(8000);
    expect(isGivenUp()).toBe(false);
  });

  test("that was still loading when the app was left gets its 8 seconds afterwards", async () => {
    let tell = (_state: AppStateStatus) => {};
    // Catches the component's listener, so that the test can play the app leaving and coming back.
    jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
      tell = listener;
      return { remove: () => {} };
    });
    await render(dish("https://a.example/1.png"));
    await act(() => tell("background"));
    // The minute in the background doesn't count: after the return the whole 8 seconds start
    // again.
    await wait(60_000);
    await act(() => tell("active"));
    await wait(7999);
    expect(isGivenUp()).toBe(false);
    await wait(1);
    expect(isGivenUp()).toBe(true);
  });

  test("that comes with the app is never given up", async () => {
    await render(dish(7));
    await wait(60_000);
    expect(isGivenUp()).toBe(false);
  });
});

test("of several sources, those without an address are never shown", async () => {
  const second = { uri: "https://a.example/2.png", width: 400, height: 300 };
  await render(<SuiteImage source={[{ uri: "" }, second]} testID="dish" />);
  // The entry that stays keeps its width and height, as the list is filtered and not rebuilt.
  expect(screen.getByTestId("dish")).toHaveProp("source", [second]);
});

test("an avatar whose picture fails shows letters, and tries the next picture", async () => {
  await render(<SuiteAvatar initials="Amira Haddad" uri="https://a.example/1.png" />);
  // Looked up anew each time, because the failure may put another element in the place of the
  // picture.
  const avatar = () => screen.getByRole("image", { name: "Amira Haddad" });
  await fireEvent(avatar(), "error", { nativeEvent: { error: "gone" } });
  expect(avatar()).toHaveTextContent("AH");
  // The failure belongs to the address, so a new one takes the letters away at once, before it has
  // loaded.
  await screen.rerender(<SuiteAvatar initials="Amira Haddad" uri="https://a.example/2.png" />);
  expect(screen.queryByText("AH")).toBeNull();
});
