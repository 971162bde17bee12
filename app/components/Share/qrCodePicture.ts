import { renderSVG } from "uqr";

/** The QR code of a text, without a margin, as the data address of a picture. */
export const qrCodePicture = (text: string): string =>
  `data:image/svg+xml,${encodeURIComponent(renderSVG(text, { border: 0, blackColor: "#333", whiteColor: "#fff" }))}`;
