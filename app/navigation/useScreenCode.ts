import { useEffect, useEffectEvent, useState } from "react";
import { changes } from "./changes";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import type { ScreenCode, ScreenComponent } from "./registry";

interface Loading {
  component?: ScreenComponent;
  hasFailed: boolean;
}

/** A screen's component: at once where its code is there, else as soon as it has come. */
export function useScreenCode({ id, style }: OpenScreen, { component, onDemand }: ScreenCode) {
  const [loading, setLoading] = useState<Loading>({ component, hasFailed: false });

  const take = (loaded: ScreenComponent) => {
    // What the opener said still goes over the screen's own style.
    navigationStore.change("setStyle", (state) => changes.setStyle(state, id, { ...loaded.navigatorStyle, ...style }));
    setLoading({ component: loaded, hasFailed: false });
  };
  const load = () => void onDemand?.load().then(take, () => setLoading({ hasFailed: true }));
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
