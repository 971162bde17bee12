import type { Unsubscribe } from "./createSignal";
import { display } from "./display";

export type Orientation = "PORTRAIT" | "LANDSCAPE";

/** Uses the size of the app's frame, which is upright even in a wide window. The frame is wider than high only on a phone in landscape. */
const read = (): Orientation => (display.width > display.height ? "LANDSCAPE" : "PORTRAIT");

export const orientation = {
  get current(): Orientation {
    return read();
  },

  onChange(listener: (now: Orientation) => void): Unsubscribe {
    let before = read();
    const resized = () => {
      const now = read();
      if (now === before) return;
      before = now;
      listener(now);
    };
    window.addEventListener("resize", resized);
    return () => window.removeEventListener("resize", resized);
  },
};
