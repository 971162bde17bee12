import { display } from "@/native/display";

interface Resizing {
  uri: string;
  /** The height in CSS pixels, like the width `w` and the radius `r` of the corners. */
  h: number;
  w: number;
  r?: number;
  /** The storage's resize mode: "m_fill" crops the picture, "m_lfit" shows all of it. */
  m?: string;
  f?: string;
}

const devicePixels = (size: number) => Math.round(size * display.pixelRatio);

/**
 * Adds instructions for the object storage, such as "resize,l_600", to a picture's address. Pictures from the phone ("blob:",
 * "data:") and addresses that already have a query stay unchanged.
 */
const processed = (uri: string, request: string) => (/^(https?:)?\/[^?]*$/.test(uri) ? `${uri}?x-oss-process=image/${request}` : uri);

export const oss = {
  processed,

  /** Returns the address of the picture, scaled to the size at which it is shown. */
  resize({ uri, h, w, m = "m_fill", f = "format,jpeg", r = 1 }: Resizing): string {
    const size = `${m},h_${devicePixels(h)},w_${devicePixels(w)}`;
    return processed(uri, `resize,${size}/rounded-corners,r_${devicePixels(r)}/${f}`);
  },

  /** Returns the address of the picture as a circle, `pixels` device pixels wide. Its corners are white. */
  round: (uri: string, pixels: number) => processed(uri, `resize,m_fill,h_${pixels},w_${pixels}/circle,r_${pixels / 2}/format,jpeg`),
};
