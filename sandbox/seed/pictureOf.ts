import type { PictureKind } from "../pictures/drawPicture";

/** Returns the path of a picture with this text. The picture is drawn when it is requested. */
export function pictureOf(kind: PictureKind, text: string): string {
  return `/pictures/${kind}/${encodeURIComponent(text)}.svg`;
}
