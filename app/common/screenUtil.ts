import { display } from "@/native/display";

/** The size that the screens are designed for. */
const uiWidth = 375;
const uiHeight = 667;

export const screenUtil = {
  uiWidth,
  uiHeight,

  /** Scales a length of the design to the current width of the app. Call it at each render. In style sheets, use `var(--unit)`. */
  autoWidth: (designed: number) => Math.ceil((display.width * designed) / uiWidth),
} as const;
