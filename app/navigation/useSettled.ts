import { useLayoutEffect, type RefObject } from "react";
import { changes } from "./changes";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";

/**
 * Reports the end of a screen's way in or out. The style sheet decides how it moves and whether it does
 * at all: without a transition it has arrived at once.
 */
export function useSettled(element: RefObject<HTMLElement | null>, { id, phase }: OpenScreen): void {
  useLayoutEffect(() => {
    if (phase !== "entering" && phase !== "leaving") return undefined;
    let turned = false;
    const transitions = element.current?.getAnimations?.() ?? [];
    void Promise.allSettled(transitions.map(({ finished }) => finished)).then(() => {
      if (!turned) navigationStore.change("settle", (state) => changes.settle(state, id));
    });
    return () => {
      turned = true;
    };
  }, [element, id, phase]);
}
