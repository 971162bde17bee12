import { enumType } from "@/common/enumType";
import { asNumber, asRecord, parseJson } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import { activityTarget } from "@/links/activityTarget";
import { customerTarget } from "@/links/customerTarget";
import { noticePage } from "@/links/noticePage";
import { messageProductTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";

const { pushType } = enumType;

/** The content of a push message. It isn't checked, and numbers are often sent as text. */
export interface PushNotice {
  noticeType: number;
  id?: unknown;
  name?: string;
  identifier?: string;
  nickName?: string;
  url?: string;
  no?: string;
  newTemplate?: unknown;
  ifaNotice?: unknown;
  /** The status of a reservation. */
  status?: unknown;
}

/** The screen that an opened message leads to, or a refresh of the adviser's record. */
export type PushTarget = ScreenToOpen | { refreshUser: true };

/** Reads a message. It may be an object or JSON, and so may its `extra`. Returns undefined if it can't be read. */
export function readNotice(message: unknown): PushNotice | undefined {
  const extra = asRecord(parseJson(asRecord(parseJson(message))?.extra));
  const noticeType = Number.parseInt(String(extra?.noticeType), 10);
  return extra && !Number.isNaN(noticeType) ? { ...extra, noticeType } : undefined;
}

/** Returns the web page that a message of the type `MO_MESSAGE` opens, even if nobody is signed in, or undefined for other types. */
export function operationPage({ noticeType, url }: PushNotice): ScreenToOpen | undefined {
  if (noticeType !== pushType.MO_MESSAGE || !url || !/^(https?)?:\/\//.test(url)) return undefined;
  return screenToOpen(screenName.H5SCREEN, { source: { uri: url }, title: "" });
}

/** Returns the screen that a notice opens for a signed-in adviser, or undefined if there is none for its type. */
export function pushRouting(notice: PushNotice, context: MaybeSignedIn): PushTarget | undefined {
  const { id, name, no } = notice;
  switch (notice.noticeType) {
    case pushType.IM_MESSAGE:
      return screenToOpen(screenName.IM_CONVERSATION_DETAIL, { data: { title: notice.nickName, convType: 1, sender: notice.identifier } });
    case pushType.DAILY_COMMUNICATION:
    case pushType.INVESTMENT:
    case pushType.CUSTOMER_COMMUNICATION:
    case pushType.OTHERS:
      return screenToOpen(screenName.CALENDAR_LIST, {});
    case pushType.NOTICE:
      return screenToOpen(screenName.H5SCREEN, { source: { uri: noticePage(id, context.user) }, title: "通知" });
    case pushType.PRODUCT_REMIND:
      return messageProductTarget(notice, context);
    case pushType.RESERVATION_REMIND:
      return screenToOpen(screenName.STUDIO_APPOINT, { ...context, appointStatus: asNumber(notice.status) });
    case pushType.BIRTHDAY_REMIND:
    case pushType.CUSTOM_CHANGE_REMIND:
    case pushType.INVITE_CUSTOMER:
      return customerTarget({ id }, context);
    case pushType.INVESTMENT_REMIND:
      return screenToOpen(screenName.STUDIO_DISCLOSURE_LIST, {});
    case pushType.COOPERATE_REMIND:
      return Number(notice.ifaNotice) === 1 ? { refreshUser: true } : screenToOpen(screenName.INVITATIONS_DETAIL, { id, name });
    case pushType.MARKETING_REMIND:
      return activityTarget({ no }, context);
    default:
      return undefined;
  }
}
