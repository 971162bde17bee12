import { createRoot } from "react-dom/client";
import { ignoreAccidentalTaps } from "@/native/accidentalTaps";
import { createSignal } from "@/native/createSignal";
import { DeviceModule } from "@/native/DeviceModule";
import { markMissingPictures } from "@/native/markMissingPictures";
import { backKey } from "./backKey";
import { leaveApp } from "./leaveApp";
import { navigationStore } from "./NavigationStore";
import { NavigationView } from "./NavigationView";
import { pressBack } from "./pressBack";

let launched = false;
const launches = createSignal();

export const isLaunched = () => launched;

export const onLaunched = launches.subscribe;

/** Renders the app into the container. The first screens may be started before or after that. */
export function launch(container: HTMLElement): void {
  ignoreAccidentalTaps();
  markMissingPictures();
  createRoot(container).render(<NavigationView />);
  backKey.listen(pressBack);
  navigationStore.appearances.observe({ didDisappear: backKey.reclaim });
  DeviceModule.provideExit(leaveApp);
  launched = true;
  launches.emit();
}
