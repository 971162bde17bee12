import { compact } from "@/common/compact";

/** The app's width, and by how much it exceeds the 375 that sizes are designed for. */
export const viewPortWidth = compact.screen.width;
export const WIDTH_RATE = viewPortWidth / 375;

export const getRPX = (designed: number) => designed * WIDTH_RATE;

/** Of the boxes that explain something in the middle of a screen. */
export const DIALOG_WIDTH = getRPX(335);
