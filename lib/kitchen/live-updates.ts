import {
  connectSellerDispatchStream,
  connectSellerOrderStream,
  type SellerStreamHandlers,
} from "@/lib/seller-streams";
import type { KitchenCore } from "./kitchen-core";
import type { QueueLoader } from "./queue-loader";

export const KITCHEN_TICK_MS = 8000;
/** The server sends a sign of life more often than this. */
const SILENCE_MS = 32_000;
const MAX_RECONNECT_MS = 30_000;

type Connect = (handlers: SellerStreamHandlers) => () => void;
type StreamEvents = {
  onLife: () => void;
  onEvent: () => void;
  onDown: () => void;
};

/** Keeps one stream connected, waiting longer after each failure. */
function followStream(connect: Connect, { onLife, onEvent, onDown }: StreamEvents) {
  let stopped = false;
  let attempts = 0;
  let close = () => {};
  let reconnect: ReturnType<typeof setTimeout> | undefined;

  const open = () => {
    close = connect({
      onOpen: () => {
        attempts = 0;
        onLife();
        // Nobody was told of what happened before: an order placed in between would never ring.
        onEvent();
      },
      onActivity: onLife,
      onEvent: () => {
        attempts = 0;
        onLife();
        onEvent();
      },
      onError: goDown,
      onClose: goDown,
    });
  };

  function goDown() {
    if (stopped) return;
    onDown();
    if (reconnect !== undefined) return;
    const wait = attempts < 5 ? 1000 * 2 ** attempts : MAX_RECONNECT_MS;
    attempts += 1;
    reconnect = setTimeout(() => {
      reconnect = undefined;
      close();
      open();
    }, wait);
  }

  open();
  return {
    /** Gives up a connection that no longer says anything. */
    drop() {
      close();
      goDown();
    },
    stop() {
      stopped = true;
      close();
      clearTimeout(reconnect);
    },
  };
}

/** Follows both streams until stopped, and asks the server itself while the orders stream is down. */
export function startLiveUpdates({ store }: KitchenCore, loader: QueueLoader): () => void {
  let lastLife: number | null = null;
  const onEvent = () => void loader.loadForEvent();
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
      setDegraded(false);
    },
    onDown: () => {
      lastLife = null;
      setDegraded(true);
    },
  });
  const dispatch = followStream(connectSellerDispatchStream, {
    onEvent,
    onLife: () => {},
    onDown: () => {},
  });

  const watchdog = setInterval(() => {
    if (lastLife !== null) {
      if (Date.now() - lastLife <= SILENCE_MS) return;
      orders.drop();
    }
    void loader.load({ silent: true });
  }, KITCHEN_TICK_MS);

  return () => {
    orders.stop();
    dispatch.stop();
    clearInterval(watchdog);
  };
}
