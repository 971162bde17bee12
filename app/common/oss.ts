import { display } from "@/native/display";

interface Resizing {
  uri: string;
  /** The height in layout units, like the width `w` and the radius `r` of the corners. */
  h: number;
  w: number;
  r?: number;
  /** The way in which the picture is fitted into the size. */
  m?: string;
  f?: string;
}

const devicePixels = (size: number) => Math.round(size * display.pixelRatio);

/**
 * Adds instructions for the object storage to an address. Local pictures and addresses with a query stay unchanged, because
 * nobody would read the instructions.
 */
const processed = (uri: string, request: string) => (/^(https?:)?\/[^?]*$/.test(uri) ? `${uri}?x-oss-process=image/${request}` : uri);

export const oss = {
  /** Returns the address at which the object storage returns the picture after these instructions: "resize,l_600". */
  processed,

  /** Returns the address of the picture in the size in which it shows. */
  resize({ uri, h, w, m = "m_fill", f = "format,jpeg", r = 1 }: Resizing): string {
    const size = `${m},h_${devicePixels(h)},w_${devicePixels(w)}`;
    return processed(uri, `resize,${size}/rounded-corners,r_${devicePixels(r)}/${f}`);
  },

  /** Returns the address of the picture as a circle, `pixels` device pixels wide. Its corners are white. */
  round: (uri: string, pixels: number) => processed(uri, `resize,m_fill,h_${pixels},w_${pixels}/circle,r_${pixels / 2}/format,jpeg`),
};
