import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Visitor } from "@/net/records/Visitor";

/** The screen that shows a visitor. Some lists name the visitor's WeChat record `wechatInfoId`. */
export const visitorTarget = (visitor: Visitor): ScreenToOpen =>
  screenToOpen(screenName.LEADS_TRACK_DETAIL, { customer: { ...visitor, wechatId: visitor.wechatId ?? visitor.wechatInfoId } });
