import { display } from "@/native/display";

interface Resizing {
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

/** Only the object storage reads a request: a picture chosen a moment ago, or an address with a query of its own, stays as it is. */
const asking = (uri: string, request: string) => (/^(https?:)?\/[^?]*$/.test(uri) ? `${uri}?x-oss-process=image/${request}` : uri);

export const oss = {
  /** The address under which the object storage serves a picture as the request wants it: "resize,l_600". */
  asking,

  /** In the size in which it shows. */
  resize({ uri, h, w, m = "m_fill", f = "format,jpeg", r = 1 }: Resizing): string {
    const size = `${m},h_${devicePixels(h)},w_${devicePixels(w)}`;
    return asking(uri, `resize,${size}/rounded-corners,r_${devicePixels(r)}/${f}`);
  },

  /** The same for a picture that is cut round, so many device pixels wide. Its corners are white. */
  round: (uri: string, pixels: number) => asking(uri, `resize,m_fill,h_${pixels},w_${pixels}/circle,r_${pixels / 2}/format,jpeg`),
};
