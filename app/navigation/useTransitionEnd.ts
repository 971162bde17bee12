import { useLayoutEffect, type RefObject } from "react";
import { changes } from "./changes";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";

/** Ends the screen's phase "entering" or "leaving" when its CSS transitions have finished, or at once if it has none. */
export function useTransitionEnd(element: RefObject<HTMLElement | null>, { id, phase }: OpenScreen): void {
  useLayoutEffect(() => {
    if (phase !== "entering" && phase !== "leaving") return undefined;
    let isOutdated = false;
    const transitions = element.current?.getAnimations?.() ?? [];
    void Promise.allSettled(transitions.map(({ finished }) => finished)).then(() => {
      if (!isOutdated) navigationStore.change("settle", (state) => changes.settle(state, id));
    });
    return () => {
      isOutdated = true;
    };
  }, [element, id, phase]);
}
