import mitt from "mitt";
import type { Unsubscribe } from "./createSignal";

const emitter = mitt<Record<string, unknown>>();

/** Events by name. They come from the platform (see `platformStream`), from tapped notifications, or from other parts of the app. */
export const deviceEvents = {
  on(name: string, handler: (payload: unknown) => void): Unsubscribe {
    // A new function for each subscription, so that unsubscribing one doesn't remove another with the same handler.
    const subscription = (payload: unknown) => handler(payload);
    emitter.on(name, subscription);
    return () => emitter.off(name, subscription);
  },

  emit(name: string, payload?: unknown): void {
    emitter.emit(name, payload);
  },
};
