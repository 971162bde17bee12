import { encode } from "uqr";
import type { Picture } from "./Picture";
import { toPng } from "./toPng";

/**
 * Returns a QR code with a margin as a PNG. It is only about `size` pixels wide, because each module takes a whole number of
 * pixels.
 */
export function qrCode(text: string, size = 400): Promise<Picture> {
  const { data, size: modules } = encode(text, { ecc: "M", border: 2 });
  const scale = Math.max(1, Math.round(size / modules));
  const dark = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : ""))).join("");
  const markup =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${modules * scale}" height="${modules * scale}" viewBox="0 0 ${modules} ${modules}" shape-rendering="crispEdges">` +
    `<path fill="#fff" d="M0 0h${modules}v${modules}H0z"/><path fill="#333" d="${dark}"/></svg>`;
  return toPng(markup, { hasText: false });
}
