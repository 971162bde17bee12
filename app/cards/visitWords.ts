import { enumType } from "@/common/enumType";
import type { VisitKind } from "@/net/records/Visitor";

/** The places in the app that show visits and forwards. Each has its own words. */
type Place = "path" | "pathDialog" | "interactions" | "alarms";

/** The words for the action, and for the channel to which something was forwarded. */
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
 * Returns the words for a visit or a forward. The content's name belongs between `did` and `way` in "interactions" and
 * "alarms", and after both in "pathDialog". In "path", the name isn't shown.
 */
export function visitWords(place: Place, type: string | undefined): { did: string; way: string } {
  const [did, way = ""] = (Object.hasOwn(table, type ?? "") ? table[type as VisitKind] : table.other)[place];
  return { did, way };
}
