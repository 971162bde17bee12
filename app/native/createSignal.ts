import mitt from "mitt";

export type Unsubscribe = () => void;

export interface Signal<Payload> {
  subscribe: (listener: (payload: Payload) => void) => Unsubscribe;
  emit: (payload: Payload) => void;
  /** The number of subscriptions. */
  readonly size: number;
}

/**
 * Creates an event that others can subscribe to. Listeners are called in the order in which they subscribed, and never after
 * they have unsubscribed. A listener that subscribes while the event is emitted is first called at the next event.
 */
export function createSignal<Payload = void>(): Signal<Payload> {
  const emitter = mitt<{ signal: Payload }>();
  return {
    subscribe(listener) {
      let isSubscribed = true;
      const handler = (payload: Payload) => {
        if (isSubscribed) listener(payload);
      };
      emitter.on("signal", handler);
      return () => {
        isSubscribed = false;
        emitter.off("signal", handler);
      };
    },
    emit: (payload) => emitter.emit("signal", payload),
    get size() {
      return emitter.all.get("signal")?.length ?? 0;
    },
  };
}
