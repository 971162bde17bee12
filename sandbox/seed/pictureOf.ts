import type { PictureKind } from "../pictures/drawPicture";

/** The path of a picture that is drawn when somebody asks for it, with this text on it. */
export function pictureOf(kind: PictureKind, text: string): string {
  return `/pictures/${kind}/${encodeURIComponent(text)}.svg`;
}
