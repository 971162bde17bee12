export type AppState = "active" | "background";

const listeners = new Set<(state: AppState) => void>();

const read = (): AppState => (document.hidden ? "background" : "active");
let lastTold = read();

function tell(state: AppState): void {
  // A page that goes away is reported twice, as hidden and as left.
  if (state === lastTold) return;
  lastTold = state;
  for (const listener of listeners) listener(state);
}

document.addEventListener("visibilitychange", () => tell(read()));
window.addEventListener("pagehide", () => tell("background"));
window.addEventListener("pageshow", () => tell(read()));

/** Whether the adviser has the app in front. */
export const appState = {
  get currentState(): AppState {
    return read();
  },

  /** Answers how to stop. */
  onChange(listener: (state: AppState) => void): () => void {
    const subscription = (state: AppState) => listener(state);
    listeners.add(subscription);
    return () => listeners.delete(subscription);
  },
};
