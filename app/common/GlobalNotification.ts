import type { Unsubscribe } from "@/native/createSignal";
import { notificationChannels, type ChannelArguments } from "./notificationChannels";

type Names = typeof notificationChannels;
type Channel = keyof Names;
type Listener<Notice extends unknown[]> = (...notice: Notice) => unknown;
type Missing = null | undefined | false;

type Operations = {
  [C in Channel as Names[C]["add"]]: (listener: Listener<ChannelArguments[C]> | Missing) => Unsubscribe;
} & {
  /** Calls the listeners at once, in the order in which they were added. */
  [C in Channel as Names[C]["notify"]]: (...notice: ChannelArguments[C]) => void;
} & {
  /** Removes one entry of this function. */
  [C in Channel as Names[C]["remove"]]: (listener: Listener<ChannelArguments[C]> | Missing) => void;
} & {
  [C in Channel as Names[C] extends { removeAll: infer Name extends string } ? Name : never]: () => void;
};

/** The list is replaced instead of changed, so that a notice reaches exactly those who were listening when it was sent. */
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
