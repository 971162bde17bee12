import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Visitor } from "@/net/records/Visitor";

/** Returns the screen for a visitor. In some lists, `wechatId` is called `wechatInfoId`. */
export const visitorTarget = (visitor: Visitor): ScreenToOpen =>
  screenToOpen(screenName.LEADS_TRACK_DETAIL, { customer: { ...visitor, wechatId: visitor.wechatId ?? visitor.wechatInfoId } });
