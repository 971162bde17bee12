import { fireEvent } from "@testing-library/react";
import { front, hidden } from "./page";
import { settle } from "./settle";

const PULL_PX = 300;
/** Selects the scroll areas. */
const AREA = "[class*=area]";

const inFront = (selector: string) => [...front().querySelectorAll(selector)].filter((element) => !element.closest(hidden));

/** Returns the touch lists of a touch event. */
function touchAt(target: Element, clientY: number) {
  const touch = { identifier: 1, target, clientX: 0, clientY };
  return { touches: [touch], targetTouches: [touch], changedTouches: [touch] };
}

/** Pulls down the list or page in front, which reloads it. */
export async function pullDown(): Promise<void> {
  const content = inFront(".adm-pull-to-refresh-content")[0];
  if (!content) throw new Error("Nothing in front can be pulled down.");
  for (const area of inFront(AREA)) fireEvent.scroll(area, { target: { scrollTop: 0 } });
  fireEvent.touchStart(content, touchAt(content, 0));
  for (const part of [0.1, 0.5, 1]) fireEvent.touchMove(content, touchAt(content, PULL_PX * part));
  fireEvent.touchEnd(content, { ...touchAt(content, PULL_PX), touches: [], targetTouches: [] });
  await settle();
}

async function scroll(...positions: number[]): Promise<void> {
  for (const area of inFront(AREA)) {
    fireEvent.touchStart(area, touchAt(area, 0));
    for (const scrollTop of positions) {
      fireEvent.scroll(area, { target: { scrollTop } });
      await settle();
    }
  }
}

/** Scrolls the lists in front to their end, where they load the next page. */
export const scrollToEnd = () => scroll(0, 1e5);

export const scrollToTop = () => scroll(0);
