/*
 * Runs the inbox inside the whole app, against a platform whose notices and failures the tests
 * control. Each test fills the restaurant's notices with openInbox, presses what staff would
 * press, and looks at the screen, the address or the platform's own records. Rows are found by
 * their spoken label, which starts with "Read" or "Unread".
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import type { Notice } from "@/dev/platform/world";
import { openApp } from "@/dev/test/open-app";
import { useMarketSnapshot } from "@/lib/branch/market";

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

/** The inbox with these notices, the newest first, and nothing else in it. */
const openInbox = (notices: Partial<Notice>[]) =>
  openApp("/notifications", "owner", {
    before: (control) => {
      // The first notice given is the newest, and each further one is a minute older, so alike
      // ones fall within the window for merging. The platform's list is reversed: its last entry
      // is the first one given.
      control.restaurant().notices = notices
        .map((notice, place) => ({
          id: place + 1,
          category: "ORDER",
          templateKey: "ORDER_CHANGED",
          title: "An order has changed",
          body: "The customer rang.",
          createdAt: ago(place),
          readAt: null,
          ...notice,
        }))
        .reverse();
    },
  });

test("a notice opens what it is about, and counts as read with all its repetitions", async () => {
  const app = await openInbox([
    { referenceId: "A-1" },
    { referenceId: "A-1" },
    { title: "Other order" },
  ]);
  // Fails a single request. The order opens all the same, the row is unread again afterwards, and
  // the second press goes through.
  app.control.fail({ path: "/notifications/*/read", status: 503, times: 1 });
  await app.press(/^Unread\. An order has changed/);
  expect(app.address()).toBe("/order/A-1");
  await screen.findByText(/^The service is temporarily unavailable/);
  await act(async () => router.back());
  await app.press(/^Unread\. An order has changed/);
  await act(async () => router.back());
  await screen.findByRole("button", { name: /^Read\. An order has changed/ });
  // In the platform's reversed order: "Other order" comes first and stays unread, then both
  // notices about A-1.
  expect(app.restaurant.notices.map(({ readAt }) => readAt !== null)).toEqual([false, true, true]);
});

test("a notice about no order in particular leads to the tab below", async () => {
  const app = await openInbox([{}]);
  await app.press(/^Unread/);
  expect(app.address()).toBe("/orders");
  // A second "(tabs)" in the stack would mean that the tabs were opened once more on top of
  // themselves.
  expect(app.stack().filter((name) => name === "(tabs)")).toHaveLength(1);
});

test("the days are the restaurant's, also when its time zone is known only later", async () => {
  // In Auckland, 13 hours ahead in December, this is 23:30 on the 23rd, and the time set below is
  // 10:30 on the 24th. In UTC both are on the 23rd.
  await openInbox([{ createdAt: "2026-12-23T10:30:00Z" }]);
  jest.setSystemTime(new Date("2026-12-23T21:30:00Z"));
  await screen.findByText("Today");
  await act(async () => useMarketSnapshot.setState({ timezone: "Pacific/Auckland" }));
  await screen.findByText("Yesterday");
});

test("all are marked at once; when that fails, the unread ones are so again", async () => {
  // One of them is read from the start, to show that a failure gives back the earlier state and
  // doesn't simply make everything unread.
  const app = await openInbox([{ title: "New" }, { title: "Old", readAt: ago(1) }]);
  // Without `times` the fault lasts until clearFaults, which has to come before the second press.
  app.control.fail({ path: "/read-all", status: 503 });
  await app.press("Mark all read");
  await screen.findByText(/^The service is temporarily unavailable/);
  expect(screen.getByRole("button", { name: /^Unread\. New/ })).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: /^Read\. Old/ })).toBeOnTheScreen();
  app.control.clearFaults();
  await app.press("Mark all read");
  await screen.findByText("All notifications marked as read.");
  expect(screen.queryByRole("button", { name: /^Unread/ })).toBeNull();
  expect(screen.queryByRole("button", { name: "Mark all read" })).toBeNull();
});

test("older notices come on demand, until there are no more", async () => {
  // Different titles keep the 150 from being merged. One press is enough to bring the rest, after
  // which the button goes.
  const app = await openInbox(
    Array.from({ length: 150 }, (_, place) => ({ title: `Nr ${place}` })),
  );
  await app.press("Load more notifications");
  expect(screen.queryByRole("button", { name: "Load more notifications" })).toBeNull();
  // Emptied on the platform only; the screen learns of it after it has been left and opened again.
  app.restaurant.notices = [];
  await act(async () => router.push("/account"));
  await app.wait(1000);
  await act(async () => router.back());
  await screen.findByText("You're all caught up");
});
