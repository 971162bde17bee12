import { display } from "./display";

export type Orientation = "PORTRAIT" | "LANDSCAPE";

/** Only a phone on its side is wider than high: in a wide window the app stands as upright as on a phone. */
const read = (): Orientation => (display.width > display.height ? "LANDSCAPE" : "PORTRAIT");

export const orientation = {
  get current(): Orientation {
    return read();
  },

  /** Answers how to stop. */
  onChange(listener: (now: Orientation) => void): () => void {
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
