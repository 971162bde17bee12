import { notificationChannels, type Notices } from "./notificationChannels";

type Names = typeof notificationChannels;
type Channel = keyof Names;
type Listener<Notice extends unknown[]> = (...notice: Notice) => unknown;
type Missing = null | undefined | false;

type Operations = {
  /** Returns the way to stop listening. */
  [C in Channel as Names[C]["add"]]: (listener: Listener<Notices[C]> | Missing) => () => void;
} & {
  /** Calls the listeners at once, in the order in which they were added. */
  [C in Channel as Names[C]["notify"]]: (...notice: Notices[C]) => void;
} & {
  /** Takes out one entry of the very function that was added. */
  [C in Channel as Names[C]["remove"]]: (listener: Listener<Notices[C]> | Missing) => void;
} & {
  [C in Channel as Names[C] extends { removeAll: infer Name extends string } ? Name : never]: () => void;
};

/** The list is replaced and never changed, so a notice reaches those who listened when it was given. */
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

/** Through these channels screens that don't know each other learn that something has changed. */
export const GlobalNotification = Object.fromEntries(operations) as Operations;
