import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { textOf } from "@/common/textOf";
import { untrusted } from "@/common/untrusted";
import type { User } from "@/common/User";
import { DeviceModule } from "@/native/DeviceModule";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { MessageItem } from "@/net/calls/messages";
import { insurancePage } from "@/net/links";
import { sourceType } from "@/net/records/sourceType";

const { MessageType, noticeSource, productFirstProperty, productSourse, invest } = enumType;

interface Reader {
  user: User;
  token: string;
}

/** What a message is about, as the server has it; ids and codes may be text. */
type Params = Record<string, unknown>;
type Target = (params: Params, context: Reader, message: MessageItem) => ScreenToOpen | undefined;

const calendarEntry: Target = ({ id }, _context, message) => screenToOpen(screenName.CALENDAR_DETAIL, { ...message, id });

const customer: Target = ({ id }, { user, token }) =>
  screenToOpen(screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { id }, user, token });

const activity = (no: unknown, context: Reader) =>
  screenToOpen(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { no: no ?? "", name: "活动详情" }, context });

const notice: Target = ({ id }, { user }) => {
  const uri = `${env.kro.h5}noticeDetail.html?value=${encodeURIComponent(String(id))}&entId=${user.entId}&token=&appkey=`;
  return screenToOpen(screenName.H5SCREEN, { source: { uri }, title: "通知" });
};

const product: Target = (params, context) => {
  const { id, productId, productNo: no, templateId, newTemplate } = params;
  const { user, token } = context;
  if (Number(params.source) === productSourse.INSURANCE) {
    const query = { version: DeviceModule.version, id, tokens: token, faid: user.id, name1: user.name1 };
    return screenToOpen(screenName.SERVICE_ONLINEINS, { uri: insurancePage(`/product/${encodeURIComponent(String(productId))}`, query) });
  }
  if (Number(params.firstProperty) === productFirstProperty.INVEST_SERVICE_NEW)
    return screenToOpen(screenName.SERVICE_V2_DETAIL, { title: "产品详情", product: { no, templateId }, newTemplate, context });
  return screenToOpen(screenName.SERVICE_DETAIL, { title: textOf(params.name), product: { id }, newTemplate, context });
};

/** What a customer has read before asking for the adviser, by its `source`. */
const consultations: Readonly<Record<number, Target>> = {
  [noticeSource.financial]: (_params, { user, token }) => screenToOpen(screenName.LEADS_CARD, { user, token }),
  [noticeSource.service]: ({ objId: id }, context) => screenToOpen(screenName.SERVICE_DETAIL, { product: { id }, context }),
  [noticeSource.activity]: ({ objId }, context) => activity(objId, context),
  [noticeSource.cotent]: ({ objId: value }, { user, token }) => {
    const param = { value, subscribeCategory: "" };
    return screenToOpen(screenName.DISCOVERY_CONTENT_DETAIL, { param, user, token, type: sourceType.ARTICLE });
  },
  [noticeSource.education]: ({ objId: id, ieType }) =>
    screenToOpen(ieType === "TOPIC" ? screenName.EDUCATION_TOPIC_DETAIL : screenName.EDUCATION_MEDIA_DETAIL, { course: { id } }),
  [noticeSource.headline]: ({ objId: id }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id }),
  [noticeSource.helper]: ({ objId: id }, context) =>
    screenToOpen(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id }, context }),
  [noticeSource.liveShow]: ({ objId: id }) => screenToOpen(screenName.LIVE_SHOW_DETAIL, { id }),
};

const targets: Readonly<Record<number, Target>> = {
  [MessageType.DAILY_COMMUNICATION]: calendarEntry,
  [MessageType.INVESTMENT]: calendarEntry,
  [MessageType.OTHERS]: calendarEntry,
  [MessageType.NOTICE]: notice,
  [MessageType.BIRTHDAY_REMIND]: customer,
  [MessageType.INVITE_CUSTOMER]: customer,
  [MessageType.SERVICE_REMIND]: product,
  [MessageType.RESERVATION_REMIND]: ({ status }) => screenToOpen(screenName.STUDIO_APPOINT, { appointStatus: untrusted.number(status) }),
  [MessageType.PRINT_ORDER_REMIND]: () => screenToOpen(screenName.STUDIO_APPOINT, { appointStatus: invest.statusEnum.SIGNED }),
  [MessageType.INVESTMENT_REMIND]: () => screenToOpen(screenName.STUDIO_DISCLOSURE_LIST),
  [MessageType.COOPERATE_REMIND]: ({ id, name }) => screenToOpen(screenName.INVITATIONS_DETAIL, { id, name }),
  [MessageType.CUSTOMER_COMMUNICATION]: () => screenToOpen(screenName.TRACKING_LIST),
  [MessageType.MARKET_ACTIVITY_REMIND]: ({ no }, context) => activity(no, context),
  [MessageType.CONSULTING_SERVICE]: (params, ...others) => consultations[Number(params.source)]?.(params, ...others),
};

/** The screen that a message is about; nothing for one that only says something. */
export function messageTarget(message: MessageItem, context: Reader): ScreenToOpen | undefined {
  return targets[Number(message.remindType)]?.(untrusted.record(message.params) ?? {}, context, message);
}
