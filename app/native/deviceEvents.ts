import mitt from "mitt";

const emitter = mitt<Record<string, unknown>>();

/** What the phone tells the app, and parts of the app each other, by name. */
export const deviceEvents = {
  /** Answers how to stop. */
  on(name: string, handler: (payload: unknown) => void): () => void {
    // A function of its own for each subscription, so that stopping one never ends another.
    const subscription = (payload: unknown) => handler(payload);
    emitter.on(name, subscription);
    return () => emitter.off(name, subscription);
  },

  emit(name: string, payload?: unknown): void {
    emitter.emit(name, payload);
  },
};
