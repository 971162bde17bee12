import type { Picture, Size } from "./Picture";

/** Reads the size of a picture from its first bytes. Returns undefined for an unknown format. */
export function sizeOf({ type, body }: Picture): Size | undefined {
  if (type.startsWith("image/svg")) return sizeOfSvg(body.toString());
  const bytes = Buffer.from(body);
  if (type === "image/png" && bytes.length >= 24) return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  if (type === "image/gif" && bytes.length >= 10) return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) };
  return /^image\/jpe?g$/.test(type) ? sizeOfJpeg(bytes) : undefined;
}

function sizeOfSvg(markup: string): Size | undefined {
  const [root = ""] = /<svg\b[^>]*>/.exec(markup) ?? [];
  const side = (name: string) => Number(new RegExp(`\\s${name}="([\\d.]+)(?:px)?"`).exec(root)?.[1]);
  const [, , boxWidth, boxHeight] = (/viewBox="([^"]+)"/.exec(root)?.[1] ?? "").split(/[\s,]+/).map(Number);
  const [width, height] = [side("width") || boxWidth, side("height") || boxHeight];
  return width && height ? { width, height } : undefined;
}

/** The size is in the start-of-frame segment, after other segments of any length. */
function sizeOfJpeg(bytes: Buffer): Size | undefined {
  for (let at = 2; at + 9 <= bytes.length && bytes[at] === 0xff; at += 2 + bytes.readUInt16BE(at + 2)) {
    const marker = bytes[at + 1]!;
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
  }
  return undefined;
}
