import { createRoot } from "react-dom/client";
import { ignoreAccidentalTaps } from "@/native/accidentalTaps";
import { DeviceModule } from "@/native/DeviceModule";
import { markMissingPictures } from "@/native/markMissingPictures";
import { backKey } from "./backKey";
import { leaveApp } from "./leaveApp";
import { navigationStore } from "./NavigationStore";
import { NavigationView } from "./NavigationView";
import { pressBack } from "./pressBack";

let launched = false;
const listeners = new Set<() => void>();

export const isLaunched = () => launched;

export function onLaunched(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Draws the app into the container. Roots may be started before and after. */
export function launch(container: HTMLElement): void {
  ignoreAccidentalTaps();
  markMissingPictures();
  createRoot(container).render(<NavigationView />);
  backKey.listen(pressBack);
  navigationStore.appearances.observers.add({ didDisappear: backKey.reclaim });
  DeviceModule.provideExit(leaveApp);
  launched = true;
  for (const listener of listeners) listener();
}
