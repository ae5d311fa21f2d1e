import { createTimer } from "@/lib/network/timer";
import type { KitchenCore } from "./kitchen-core";
import {
  connectSellerDispatchStream,
  connectSellerOrderStream,
  type SellerStreamHandlers,
} from "./seller-streams";

export const KITCHEN_TICK_MS = 8000;
/** The server sends a sign of life more often than this. */
const SILENCE_MS = 32_000;
/** While the stream lives: an event may get lost. */
const TICKS_BETWEEN_LOADS = 4;
const MAX_RECONNECT_MS = 30_000;
/** A stream that ends sooner may well do so each time. */
const LASTING_MS = 4000;
/** After more attempts in a row the waits are so long that staff read of a delay. */
const QUICK_ATTEMPTS = 2;

type Connect = (handlers: SellerStreamHandlers) => () => void;
type StreamEvents = {
  onEvent: () => void;
  onLife?: () => void;
  /** The stream is open, and likely to stay so. */
  onBack?: () => void;
  onDown?: () => void;
};

/** Keeps one stream connected, waiting longer after each attempt that fails or soon ends. */
function followStream(connect: Connect, { onEvent, onLife, onBack, onDown }: StreamEvents) {
  let stopped = false;
  let attempts = 0;
  let close = () => {};
  const reconnect = createTimer();
  /** Of an attempt: first until it has to be answered, then until it has lasted. */
  const trial = createTimer();

  function takeNews() {
    onLife?.();
    onEvent();
  }

  function open() {
    trial.start(SILENCE_MS, drop);
    close = connect({
      onOpen() {
        // Later that banner would come and go with each stream that ends at once.
        if (attempts <= QUICK_ATTEMPTS) onBack?.();
        trial.start(LASTING_MS, () => {
          attempts = 0;
          onBack?.();
        });
        // Nobody was told of what happened before: an order placed in between would never ring.
        takeNews();
      },
      onActivity: onLife,
      onEvent: takeNews,
      onError: goDown,
      onClose: goDown,
    });
  }

  function goDown() {
    if (stopped) return;
    onDown?.();
    if (reconnect.isRunning()) return;
    trial.stop();
    const wait = attempts < 5 ? 1000 * 2 ** attempts : MAX_RECONNECT_MS;
    attempts += 1;
    reconnect.start(wait, () => {
      close();
      open();
    });
  }

  /** Gives up a connection that says nothing. */
  function drop() {
    close();
    goDown();
  }

  open();
  return {
    drop,
    stop() {
      stopped = true;
      close();
      trial.stop();
      reconnect.stop();
    },
  };
}

type Loads = {
  onEvent: () => unknown;
  /** `inTurn` when it also takes the place of a load in turn. */
  poll: (inTurn: boolean) => void;
  loadInTurn: () => unknown;
};

/**
 * Follows both streams until stopped. Now and then it loads without an event, and often while the
 * orders stream is down or a read has failed.
 */
export function startLiveUpdates(
  { store, toRetry }: KitchenCore,
  { onEvent, poll, loadInTurn }: Loads,
): () => void {
  let lastLife: number | null = null;
  const setDegraded = (liveStreamDegraded: boolean) => {
    if (store.getState().liveStreamDegraded !== liveStreamDegraded) {
      store.setState({ liveStreamDegraded });
    }
  };

  setDegraded(false);
  const orders = followStream(connectSellerOrderStream, {
    onEvent,
    onLife: () => {
      lastLife = Date.now();
    },
    onBack: () => setDegraded(false),
    onDown: () => {
      lastLife = null;
      setDegraded(true);
    },
  });
  const dispatch = followStream(connectSellerDispatchStream, { onEvent });

  let ticks = 0;
  const watchdog = setInterval(() => {
    ticks += 1;
    // Where somebody has set the device's clock, a new connection is the safe answer.
    const isSilent = lastLife !== null && Math.abs(Date.now() - lastLife) > SILENCE_MS;
    if (isSilent) {
      // Both went the same way: the connection is dead, and nobody was told.
      orders.drop();
      dispatch.drop();
    }
    const inTurn = ticks % TICKS_BETWEEN_LOADS === 0;
    if (lastLife === null || toRetry.size > 0) poll(inTurn);
    else if (inTurn) loadInTurn();
  }, KITCHEN_TICK_MS);

  return () => {
    orders.stop();
    dispatch.stop();
    clearInterval(watchdog);
  };
}
