import { renderSVG } from "uqr";

/** The QR code of a text as the data address of a picture. The margin is in the code's own dots. */
export const qrCodePicture = (text: string, margin = 0): string =>
  `data:image/svg+xml,${encodeURIComponent(renderSVG(text, { border: margin, blackColor: "#333", whiteColor: "#fff" }))}`;
