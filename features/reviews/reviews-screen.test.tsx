import { screen, waitFor } from "@testing-library/react-native";
import type { Control } from "@/dev/platform/platform";
import { openApp } from "@/dev/test/open-app";
import { routes } from "@/navigation/routes";

type Review = ReturnType<Control["restaurant"]>["reviews"][number];

/** Guests' reviews, the newest last. */
const openReviews = (reviews: Partial<Review>[]) =>
  openApp(routes.reviews, "owner", {
    // The seeding has to come before the first read, or the screen would open on other reviews.
    // Ids count from 1, so the second entry is Guest 2 with TZ-2, and a test's own fields win
    // because they are spread last.
    before(control) {
      control.restaurant().reviews = reviews.map((review, id) => ({
        id: id + 1,
        sku: "WRAP",
        rating: 5,
        body: "",
        createdAt: new Date().toISOString(),
        orderNumber: `TZ-${id + 1}`,
        buyerDisplayName: `Guest ${id + 1}`,
        itemName: "Falafel wrap",
        foodQuality: 5,
        deliverySpeed: 5,
        packaging: 5,
        ...review,
      }));
    },
  });

const shows = (text: string | RegExp) => screen.findByText(text);
const isGone = (text: string) => expect(screen.queryByText(text)).toBeNull();

test("two reviews are answered in a row, while the list is still read anew", async () => {
  const app = await openReviews([{ buyerDisplayName: "Ana" }, { buyerDisplayName: "Ben" }]);
  await app.press("Needs reply (2)");
  await shows("Ben");
  // From here a new read of the list takes a minute, so a changed count or a vanished review can
  // only come from the reply being put into the data already held.
  app.control.fail({ path: "/restaurant/reviews", method: "GET", delayMs: 60_000 });

  const answerFirst = async (reply: string) => {
    // Ben, last in the seeded array, is answered first, as the final check on the order of replies
    // shows.
    const [write] = await screen.findAllByRole("button", { name: "Write Reply" });
    if (write) await app.user.press(write);
    await app.fill("Your reply", reply);
    await app.press("Send Reply");
  };
  // The blanks around the text must be gone from what the platform stores.
  await answerFirst("  Thank you, Ben! ");
  await screen.findByRole("button", { name: "Needs reply (1)" });
  isGone("Ben");
  await answerFirst("Thank you, Ana!");
  await screen.findByRole("button", { name: "Needs reply (0)" });
  expect(app.restaurant.reviews.map(({ sellerReply }) => sellerReply)).toEqual([
    "Thank you, Ana!",
    "Thank you, Ben!",
  ]);
});

test("a reply that the platform refuses stays to be sent again, and isn't lost by a slip", async () => {
  const app = await openReviews([{}]);
  await app.press("Write Reply");
  await app.fill("Your reply", "Thank you!");
  app.control.fail({ path: "/reply", status: 403, message: "Replies are closed." });
  await app.press("Send Reply");
  await shows("Replies are closed.");
  // The toast has such a button too, until it goes.
  await app.wait(15_000);
  // Unsent text makes the sheet ask before it closes, and keeping on leaves the draft whole for
  // the second attempt.
  await app.press("Dismiss");
  await app.press("Keep editing");
  app.control.clearFaults();
  await app.press("Send Reply");
  await shows("Reply sent.");
  await shows("Pepper Harbour (You)");
});

test("older reviews are fetched a hundred at a time", async () => {
  const app = await openReviews(Array.from({ length: 120 }, () => ({})));
  await shows(/^Showing the latest 100 of 120 reviews/);
  await app.press("Load more reviews");
  await screen.findByText("Guest 120");
  isGone("Load more reviews");
  // Choosing a filter puts the limit back to 100, so the return to all reviews shows the first
  // hundred again, not the 120 fetched before.
  await app.press("Positive");
  await app.press("All");
  await shows(/^Showing the latest 100 of 120 reviews/);
});

test("reviews stay on the screen while others, or the summary, can't be read", async () => {
  const app = await openReviews([{ buyerDisplayName: "Ana", rating: 1 }]);
  // One review of one star gives an average of 1.0 and a share of 100 percent.
  const summary = /^1\.0 out of 5.* 1 stars, 100 percent$/;
  await screen.findByRole("summary", { name: summary });
  app.control.fail({ path: "/restaurant/reviews?", status: 403, message: "Not now." });
  await app.press("Critical");
  await shows("Not now.");
  await shows("Ana");
  app.control.clearFaults();
  await app.press("Positive");
  await shows("Nothing in this filter");
  isGone("Ana");
});

test("reviews of another filter, kept for want of newer ones, don't pass for the latest of all", async () => {
  const app = await openReviews([{ buyerDisplayName: "Ana", rating: 1 }, {}]);
  await app.press("Critical");
  // The shorter list must be in place before reads start to fail, or the full list would be the
  // one kept.
  await waitFor(() => isGone("Guest 2"));
  app.control.fail({ path: "/restaurant/reviews?", status: 403, message: "Not now." });
  await app.press("All");
  await shows("Not now.");
  await shows("Ana");
  expect(screen.queryByText(/^Showing the latest/)).toBeNull();
});
