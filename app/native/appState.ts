import { createSignal } from "./createSignal";

export type AppState = "active" | "background";

const stateChange = createSignal<AppState>();

const read = (): AppState => (document.hidden ? "background" : "active");
let lastState = read();

function emitChange(state: AppState): void {
  // A page that closes causes two events: `visibilitychange` and `pagehide`.
  if (state === lastState) return;
  lastState = state;
  stateChange.emit(state);
}

document.addEventListener("visibilitychange", () => emitChange(read()));
window.addEventListener("pagehide", () => emitChange("background"));
window.addEventListener("pageshow", () => emitChange(read()));

/** Whether the app is in the foreground. */
export const appState = {
  get currentState(): AppState {
    return read();
  },

  onChange: stateChange.subscribe,
};
