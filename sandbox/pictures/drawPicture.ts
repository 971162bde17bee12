import { seedEnterprises } from "../seed/enterprise";
import { avatar } from "./avatar";
import { cover, isCoverKind, type CoverKind } from "./cover";
import { deposits } from "./deposits";
import { logo } from "./logo";
import { morning } from "./morning";
import type { Picture } from "./Picture";
import { poster } from "./poster";

const drawings = { avatar, deposits, enterprise, logo, morning, poster };

/** Draws the logo of the enterprise with this id. */
function enterprise(id: string): Picture {
  return logo(seedEnterprises().find((one) => String(one.id) === id)?.shortBy ?? id);
}

export type PictureKind = keyof typeof drawings | CoverKind;

export const isPictureKind = (kind: string): kind is PictureKind => Object.hasOwn(drawings, kind) || isCoverKind(kind);

/** Draws a picture for a name or a title. The same text always gives the same picture. */
export function drawPicture(kind: PictureKind, text: string): Picture {
  return isCoverKind(kind) ? cover(kind, text) : drawings[kind](text);
}
