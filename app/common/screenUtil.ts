import { display } from "@/native/display";

/** The size that the screens are designed for. */
const uiWidth = 375;
const uiHeight = 667;

const { pixelRatio, fontScale } = display;
const scale = Math.min(display.height / uiHeight, display.width / uiWidth);

export const screenUtil = {
  uiWidth,
  uiHeight,
  pixelRatio,
  fontScale,
  scale,

  /** Scales a width, padding or font size of the design to the current width of the app. */
  autoWidth: (designed: number) => Math.ceil((display.width * designed) / uiWidth),

  autoHeight: (designed: number) => Math.ceil((display.height * designed) / uiHeight),

  /** Scales a font size of the design, and rounds it to whole device pixels. */
  setSpText(size: number): number {
    const devicePixels = Math.round(((size * scale + 0.5) * pixelRatio) / fontScale);
    return devicePixels / display.pixelRatio;
  },
} as const;
