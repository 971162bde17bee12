import type { Unsubscribe } from "@/native/createSignal";
import { notificationChannels, type ChannelArguments } from "./notificationChannels";

type Names = typeof notificationChannels;
type Channel = keyof Names;
type Listener<Notice extends unknown[]> = (...notice: Notice) => unknown;
type Missing = null | undefined | false;

type Operations = {
  [C in Channel as Names[C]["add"]]: (listener: Listener<ChannelArguments[C]> | Missing) => Unsubscribe;
} & {
  /** Calls the listeners synchronously, in the order in which they were added. */
  [C in Channel as Names[C]["notify"]]: (...notice: ChannelArguments[C]) => void;
} & {
  /** Removes the listener once, even if it was added several times. */
  [C in Channel as Names[C]["remove"]]: (listener: Listener<ChannelArguments[C]> | Missing) => void;
} & {
  [C in Channel as Names[C] extends { removeAll: infer Name extends string } ? Name : never]: () => void;
};

/**
 * Creates a channel. Its list of listeners is replaced instead of changed, so that a notice reaches exactly the listeners
 * that were there when it was sent.
 */
function createChannel() {
  let listeners: Listener<unknown[]>[] = [];
  const remove = (listener: Listener<unknown[]> | Missing) => {
    const position = listeners.findIndex((added) => added === listener);
    listeners = listeners.filter((_, index) => index !== position);
  };
  return {
    add(listener: Listener<unknown[]> | Missing) {
      if (listener) listeners = [...listeners, listener];
      return () => remove(listener);
    },
    notify(...notice: unknown[]) {
      for (const listener of listeners) listener(...notice);
    },
    remove,
    removeAll() {
      listeners = [];
    },
  };
}

const operations = Object.values(notificationChannels).flatMap((names) => {
  const channel = createChannel();
  return Object.entries(names).map(([operation, name]) => [name, channel[operation as keyof typeof channel]]);
});

/** Channels through which screens notify each other of changes without importing each other. */
export const GlobalNotification = Object.fromEntries(operations) as Operations;
