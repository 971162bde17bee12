import { enumType } from "@/common/enumType";
import type { VisitKind } from "@/net/records/Visitor";
import type { Share } from "../../seed/shares";

/** Describes a visit to a share, or a forward of it, in a few words. */
export const reactionText = (type: VisitKind, { realm, title }: Share): string =>
  `${type === "VIEW" ? "浏览" : "转发"}了${enumType.TrackType[realm]}${title && `《${title}》`}`;
