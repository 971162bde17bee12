import { compact } from "@/common/compact";

/** The width of the app, and its ratio to the 375 px that sizes are designed for. */
export const viewPortWidth = compact.screen.width;
export const WIDTH_RATE = viewPortWidth / 375;

export const getRPX = (designed: number) => designed * WIDTH_RATE;

export const DIALOG_WIDTH = getRPX(335);
