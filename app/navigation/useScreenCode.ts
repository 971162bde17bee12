import { useEffect, useEffectEvent, useState } from "react";
import { changes } from "./changes";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import type { ScreenCode, ScreenComponent } from "./registry";

interface Loading {
  component?: ScreenComponent;
  hasFailed: boolean;
}

/** Returns the screen's component. If its code hasn't been loaded, loads it. `component` is missing until the code has arrived. */
export function useScreenCode({ id, style }: OpenScreen, { component, onDemand }: ScreenCode) {
  const [loading, setLoading] = useState<Loading>({ component, hasFailed: false });

  const onLoaded = (loaded: ScreenComponent) => {
    // The opener's style still overrides the component's.
    navigationStore.change("setStyle", (state) => changes.setStyle(state, id, { ...loaded.navigatorStyle, ...style }));
    setLoading({ component: loaded, hasFailed: false });
  };
  const load = () => void onDemand?.load().then(onLoaded, () => setLoading({ hasFailed: true }));
  const begin = useEffectEvent(load);
  useEffect(() => {
    if (!component) begin();
  }, [component]);

  const retry = () => {
    setLoading({ hasFailed: false });
    load();
  };
  return { ...loading, retry };
}
