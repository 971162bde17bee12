import { display } from "@/native/display";

interface Resizing {
  /** The picture's address, without a query of its own. */
  uri: string;
  /** In layout units, like the width and the radius of the corners. */
  h: number;
  w: number;
  r?: number;
  /** How the picture fits into the size. */
  m?: string;
  f?: string;
}

const devicePixels = (size: number) => Math.round(size * display.pixelRatio);

export const oss = {
  /** The address under which the object storage serves a picture in the size in which it shows. */
  resize({ uri, h, w, m = "m_fill", f = "format,jpeg", r = 1 }: Resizing): string {
    const size = `${m},h_${devicePixels(h)},w_${devicePixels(w)}`;
    return `${uri}?x-oss-process=image/resize,${size}/rounded-corners,r_${devicePixels(r)}/${f}`;
  },
};
