import type { Picture, Size } from "./Picture";
import { sizeOf } from "./sizeOf";
import { toPng } from "./toPng";

/** Phones don't need larger pictures, which would take much memory. */
const MAX_SIDE = 4096;

interface ResizeOptions {
  /** "lfit" fits the picture into the box, "mfit" covers the box, "fill" also crops it to the box, and "fixed" distorts it. */
  mode: string;
  width?: number;
  height?: number;
  longest?: number;
  shortest?: number;
  corner?: number;
  circle?: number;
}

/**
 * Applies the storage's picture query, such as "image/resize,m_fill,h_300,w_300/rounded-corners,r_3/format,jpeg". The result
 * is always a PNG, also if another format is requested. Files that can't be read as pictures are returned unchanged.
 */
export async function resized(picture: Picture, process: string): Promise<Picture> {
  const own = sizeOf(picture);
  if (!process.startsWith("image/") || !own) return picture;
  const options = parseResizeOptions(process);
  const box = boxFor(own, options);
  const { corner, cut } = shape(box, options);

  const [fitX, fitY] = [box.width / own.width, box.height / own.height];
  const filling = Math.max(fitX, fitY);
  const [scaleX, scaleY] = options.mode === "fixed" ? [fitX, fitY] : [filling, filling];
  const [left, top] = [(cut.width - own.width * scaleX) / 2, (cut.height - own.height * scaleY) / 2];
  const markup =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${cut.width}" height="${cut.height}">` +
    `<clipPath id="cut"><rect width="${cut.width}" height="${cut.height}" rx="${corner}"/></clipPath>` +
    `<g clip-path="url(#cut)"><g transform="translate(${left} ${top})scale(${scaleX} ${scaleY})">${embedded(picture, own)}</g></g></svg>`;
  if (addressOutside.test(markup)) return picture;
  return toPng(markup, { hasText: markup.includes("<text") }).catch(() => picture);
}

/**
 * Matches an address outside the drawing. The renderer would load it, even if it is a file of this machine. Test the
 * finished markup, because removing attributes from the root can create such an address.
 */
const addressOutside = /href\s*=\s*["'](?!#|data:)/;

/** Markup of a drawing is inserted directly, because text in a linked drawing would be lost. */
function embedded({ type, body }: Picture, { width, height }: Size): string {
  const size = ` width="${width}" height="${height}"`;
  if (!type.startsWith("image/svg")) return `<image${size} xlink:href="data:${type};base64,${Buffer.from(body).toString("base64")}"/>`;
  const markup = body.toString();
  const [root = ""] = /<svg\b[^>]*>/.exec(markup) ?? [];
  const kept = root.slice("<svg".length, -1).replaceAll(/\s(?:x|y|width|height|overflow)="[^"]*"/g, "");
  // The inserted drawing isn't cropped, because the picture around it is. If both are cropped, the renderer loses the right edge.
  return `<svg${kept}${size} overflow="visible">${markup.slice(markup.indexOf(root) + root.length)}`;
}

/** Steps are separated by slashes, and their values by commas. A format among the sizes is ignored. */
function parseResizeOptions(process: string): ResizeOptions {
  const value = (step: string, key: string) => {
    const [, values = ""] = new RegExp(`/${step},([^/]*)`).exec(process) ?? [];
    return new RegExp(`(?:^|,)${key}_(\\w+)`).exec(values)?.[1];
  };
  const length = (step: string, key: string) => Math.min(Number(value(step, key)), MAX_SIDE) || undefined;
  return {
    mode: value("resize", "m") ?? "lfit",
    width: length("resize", "w"),
    height: length("resize", "h"),
    longest: length("resize", "l"),
    shortest: length("resize", "s"),
    corner: length("rounded-corners", "r"),
    circle: length("circle", "r"),
  };
}

function boxFor(own: Size, { mode, width, height, longest, shortest }: ResizeOptions): Size {
  const scaled = (scale: number) => ({ width: whole(own.width * scale), height: whole(own.height * scale) });
  if (longest) return scaled(longest / Math.max(own.width, own.height));
  if (shortest) return scaled(shortest / Math.min(own.width, own.height));
  if (!width && !height) return scaled(Math.min(1, MAX_SIDE / Math.max(own.width, own.height)));
  if (!width) return mode === "fixed" ? { width: own.width, height: height! } : scaled(height! / own.height);
  if (!height) return mode === "fixed" ? { width, height: own.height } : scaled(width / own.width);
  if (mode === "lfit") return scaled(Math.min(width / own.width, height / own.height));
  if (mode === "mfit") return scaled(Math.max(width / own.width, height / own.height));
  return { width, height };
}

const whole = (length: number) => Math.min(Math.max(Math.round(length), 1), MAX_SIDE);

/** For a circle, the picture is cropped to the square around it. */
function shape({ width, height }: Size, { corner = 0, circle }: ResizeOptions): { corner: number; cut: Size } {
  if (!circle) return { corner, cut: { width, height } };
  const side = Math.min(circle * 2, width, height);
  return { corner: side / 2, cut: { width: side, height: side } };
}
