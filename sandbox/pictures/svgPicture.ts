import type { Picture, Size } from "./Picture";

/** Returns a drawing with the coordinates of `box`. It is scaled to the size, and cropped if the proportions differ. */
export function svgPicture({ width, height }: Size, drawing: string, box: Size = { width, height }): Picture {
  const body =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${box.width} ${box.height}" ` +
    `preserveAspectRatio="xMidYMid slice">${drawing}</svg>`;
  return { type: "image/svg+xml", body };
}

export function gradient(id: string, from: string, to: string, direction: "down" | "across" = "down"): string {
  const end = direction === "down" ? `x2="0" y2="1"` : `x2="1" y2="1"`;
  return `<linearGradient id="${id}" ${end}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
}

const fonts = `font-family="PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif"`;

/** Draws a line of text. `more` has further attributes, such as the anchor. */
export function svgText(text: string, x: number, y: number, size: number, colour: string, more = ""): string {
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" ${fonts} ${more}>${escapeText(text)}</text>`;
}

export function escapeText(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
