import { renderSVG } from "uqr";

/** Returns the QR code of a text as the data URL of a picture. The margin is counted in modules, the squares of the code. */
export const qrCodePicture = (text: string, margin = 0): string =>
  `data:image/svg+xml,${encodeURIComponent(renderSVG(text, { border: margin, blackColor: "#333", whiteColor: "#fff" }))}`;
