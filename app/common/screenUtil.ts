import { display } from "@/native/display";

/** The size that the screens are designed for. */
const uiWidth = 375;
const uiHeight = 667;

export const screenUtil = {
  uiWidth,
  uiHeight,
  /** Always 1, because browsers apply the phone's font size by themselves. */
  fontScale: 1,

  get pixelRatio(): number {
    return display.pixelRatio;
  },

  get scale(): number {
    return Math.min(display.height / uiHeight, display.width / uiWidth);
  },

  /** Scales a length of the design to the current width of the app. Call it at each render. In style sheets, use `var(--unit)`. */
  autoWidth: (designed: number) => Math.ceil((display.width * designed) / uiWidth),

  autoHeight: (designed: number) => Math.ceil((display.height * designed) / uiHeight),

  /** Scales a font size of the design, and rounds it to whole device pixels. */
  setSpText: (size: number) => Math.round((size * screenUtil.scale + 0.5) * display.pixelRatio) / display.pixelRatio,
} as const;
