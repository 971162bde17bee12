import { enumType } from "@/common/enumType";
import type { VisitKind } from "@/net/records/Visitor";

/** Where looks and forwards are told of, each in words of its own. */
type Place = "path" | "pathDialog" | "interactions" | "alarms";

/** What was done, and by which way something went on. */
type Words = readonly [did: string, way?: string];

const { TrackPathType: step, ShareSource: source } = enumType;

const table: Readonly<Record<VisitKind | "other", Readonly<Record<Place, Words>>>> = {
  VIEW: {
    path: [step.VIEW],
    pathDialog: ["访问了："],
    interactions: ["浏览了："],
    alarms: ["访问了 "],
  },
  SHARE: {
    path: [step.SHARE, source.SHARE],
    pathDialog: ["转发了："],
    interactions: ["转发了："],
    alarms: ["转发 ", " 到微信"],
  },
  SHARE_CHAT: {
    path: [step.SHARE_CHAT, source.SHARE_CHAT],
    pathDialog: ["转发到：", "微信好友："],
    interactions: ["转发：", " 到微信好友"],
    alarms: ["转发 ", " 到微信好友"],
  },
  SHARE_MOMENTS: {
    path: [step.SHARE_MOMENTS, source.SHARE_MOMENTS],
    pathDialog: ["转发到：", "朋友圈："],
    interactions: ["转发：", " 到朋友圈"],
    alarms: ["转发 ", "到微信朋友圈"],
  },
  other: {
    path: ["转发到: "],
    pathDialog: [""],
    interactions: ["浏览了："],
    alarms: ["访问了"],
  },
};

/**
 * Under "interactions" and "alarms" the content's name stands between `did` and `way`, in the dialog of a path behind
 * both; a step of a path has none.
 */
export function visitWords(place: Place, type: string | undefined): { did: string; way: string } {
  const [did, way = ""] = (Object.hasOwn(table, type ?? "") ? table[type as VisitKind] : table.other)[place];
  return { did, way };
}
