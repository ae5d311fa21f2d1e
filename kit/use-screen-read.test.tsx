/*
 * Puts a screen on `useScreenRead` and prints its state as one line: names, running kind, failure.
 * Its reads wait in `reads` until a test settles them by index, in whatever order it likes. The
 * screen opens anew before each test, so index 0 is the opening read, still unanswered.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { useSessionStore } from "@/lib/account/session";
import { useNetworkStore } from "@/lib/network";
import { Stack } from "@/navigation/stack";
import { useScreenRead } from "./use-screen-read";

const session = { accessToken: "token", tenantId: "bistro", role: "RESTAURANT_ADMIN" };

type Reviews = { names: string[] };
type Answer = Reviews | ((held?: Reviews) => Reviews);
let reads: { kind: string; answer: (with_: Answer) => void; fail: () => void }[] = [];
let reviews: ReturnType<typeof useScreenRead<Reviews>>;

function ReviewsScreen() {
  // Kept outside the screen at each drawing, so that tests can call the newest `load`.
  reviews = useScreenRead<Reviews>(
    (kind) =>
      new Promise((answer, reject) => {
        reads.push({ kind, answer, fail: () => reject(new Error("No answer")) });
      }),
  );
  const { data, running, error } = reviews;
  // `join` turns undefined into nothing: with no data and a first read under way this gives " /
  // opening / ".
  return <Text>{[data?.names.join(), running, error ? "failed" : ""].join(" / ")}</Text>;
}

beforeEach(async () => {
  reads = [];
  useSessionStore.setState({ session, hydrated: true });
  await renderRouter(
    { _layout: () => <Stack />, index: ReviewsScreen, other: () => <Text>Other</Text> },
    { initialUrl: "/" },
  );
});

const shows = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();
const settle = (at: number, answer: Answer) => act(async () => reads[at]?.answer(answer));

test("only the newest answer counts, and a failure keeps what is held", async () => {
  shows(" / opening / ");
  // `void` keeps `act` from waiting for `load`, which ends only once the read is settled.
  await act(async () => void reviews.load("pulling"));
  // The opening read has number 1 and the pull number 2, so this answer no longer counts.
  await settle(0, { names: ["old"] });
  shows(" / pulling / ");
  await settle(1, { names: ["Ana"] });
  shows("Ana /  / ");
  await act(async () => void reviews.load("extending"));
  await settle(2, (held) => ({ names: [...(held?.names ?? []), "Ben"] }));
  shows("Ana,Ben /  / ");
  await act(async () => void reviews.load("retrying"));
  await act(async () => reads[3]?.fail());
  shows("Ana,Ben /  / failed");
});

test("what is in front is read again once the connection is back, failed or not", async () => {
  const loseConnectionForAWhile = async () => {
    await act(async () => useNetworkStore.setState({ phase: "offline" }));
    await act(async () => useNetworkStore.setState({ phase: "online" }));
  };
  await act(async () => reads[0]?.fail());
  await loseConnectionForAWhile();
  shows(" / opening / ");
  // A read of several things may bring only some of them, and still not fail.
  await settle(1, { names: [] });
  await loseConnectionForAWhile();
  // An empty list is still data, so the kind is "returning"; after the failure above nothing was
  // held, hence "opening".
  shows(" / returning / ");
  await settle(2, { names: ["Ana"] });
  shows("Ana /  / ");
  await act(async () => router.push("/other"));
  await loseConnectionForAWhile();
  // Behind another screen the hook doesn't read: there is no fourth entry.
  expect(reads).toHaveLength(3);
});

test("a screen that comes to the front again reads again; answers for one behind are dropped", async () => {
  await settle(0, { names: ["Ana"] });
  await act(async () => void reviews.load("pulling"));
  await act(async () => router.push("/other"));
  // Losing the focus has already dropped the pull, so "late" never replaces "Ana".
  await settle(1, { names: ["late"] });
  await act(async () => router.back());
  shows("Ana / returning / ");
  expect(reads.map(({ kind }) => kind)).toEqual(["opening", "pulling", "returning"]);
});
