import type { PictureKind } from "../seed/pictureOf";

const sizes: Record<PictureKind, [width: number, height: number]> = {
  avatar: [160, 160],
  logo: [160, 160],
  icon: [96, 96],
  cover: [640, 360],
  banner: [750, 300],
};

const colours = ["#3f6fd8", "#2c9c8f", "#c8743a", "#7a5cc2", "#b6475f", "#4a7f3d", "#a8852a", "#3d7fa6"];

/** Draws the picture of a path like "/pictures/avatar/林晓峰.svg": the text, or its first sign, on a colour of its own. */
export function drawPicture(path: string): string | undefined {
  const [, kind = "", encoded = ""] = /^\/pictures\/(\w+)\/([^/]*)\.svg$/.exec(path) ?? [];
  if (!Object.hasOwn(sizes, kind)) return undefined;
  const [width, height] = sizes[kind as PictureKind];
  const text = decodeURIComponent(encoded);
  const colour = colours[[...text].reduce((sum, sign) => sum + sign.codePointAt(0)!, 0) % colours.length];
  const isWide = width > height;
  const shown = isWide ? text : ([...text][0] ?? "");
  const fontSize = isWide ? Math.min(56, Math.floor((width * 0.9) / Math.max(shown.length, 1))) : height / 2;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    `<rect width="100%" height="100%" fill="${colour}"/>`,
    `<text x="50%" y="50%" fill="#fff" font-family="sans-serif" font-size="${fontSize}" text-anchor="middle" dominant-baseline="central">`,
    `${escapeText(shown)}</text></svg>`,
  ].join("");
}

export function escapeText(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
