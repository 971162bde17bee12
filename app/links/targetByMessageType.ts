/*
 * Maps each message type to a function that builds the screen for an entry, for the message centre
 * and the agenda alike. A caller looks up the type's code and passes the entry with the signed-in
 * context. Some targets use the entry's own id, others the ids in `params`, which are converted or
 * checked on the way because they are external data. Types that cover several kinds of content,
 * such as `product` and `consultation`, choose again by codes in `params`.
 */
import { enumType } from "@/common/enumType";
import { byCode } from "@/common/enumType/byCode";
import type { MessageCode } from "@/common/enumType/messages";
import { asId, asNumber } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { SignedIn } from "@/common/User";
import { DeviceModule } from "@/native/DeviceModule";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { insurancePage } from "@/net/links";
import { activityTarget } from "./activityTarget";
import { consultedContent } from "./consultedContent";
import { customerTarget } from "./customerTarget";
import { noticePage } from "./noticePage";
import { configuredTarget, messageProductTarget } from "./productTarget";

const { MessageType, noticeSource, productFirstProperty, productSourse, invest } = enumType;

/** An entry of the message centre or of the agenda. */
interface MessageEntry {
  /** The id of the reminder or notice. Like all of `params`, it is external data and may have any type. */
  id: unknown;
  /** The object that the entry is about. Ids and codes may be texts. */
  params: Record<string, unknown>;
}

/**
 * Undefined as a result means that the entry opens nothing, for example because its id is
 * unusable.
 */
type Target = (entry: MessageEntry, context: SignedIn) => ScreenToOpen | undefined;

/**
 * Opens the calendar entry itself, so it needs the entry's own id and not `params.id`.
 */
const reminder: Target = (entry) => {
  const id = asId(entry.id);
  return id === undefined ? undefined : screenToOpen(screenName.CALENDAR_DETAIL, { id });
};

const customer: Target = ({ params: { id } }, context) => customerTarget({ id }, context);

const notice: Target = ({ id }, { user }) => screenToOpen(screenName.H5SCREEN, { source: { uri: noticePage(id, user) }, title: "通知" });

/**
 * The insurance source is tested first, so it decides even if `firstProperty` names another
 * family. Whatever matches neither code is treated as a classic product.
 */
const product: Target = ({ params }, context) => {
  const { id, productId, productNo: no, templateId, newTemplate } = params;
  const { user, token } = context;
  // `Number` lets a code match as a number or as text. A missing code becomes NaN, which equals
  // nothing.
  if (Number(params.source) === productSourse.INSURANCE) {
    const query = { version: DeviceModule.version, id, tokens: token, faid: user.id, name1: user.name1 };
    // The encoding keeps the product's id within one segment of the path: "a/b" becomes "a%2Fb".
    // `params.id` goes into the query instead.
    return screenToOpen(screenName.SERVICE_ONLINEINS, { uri: insurancePage(`/product/${encodeURIComponent(String(productId))}`, query) });
  }
  if (Number(params.firstProperty) === productFirstProperty.INVEST_SERVICE_NEW) return configuredTarget({ no, templateId }, context);
  return messageProductTarget({ id, name: params.name, newTemplate }, context);
};

const consultation: Target = ({ params }, context) => {
  const source = Number(params.source);
  // The context itself serves as the props here, so the screen gets `user` and `token` directly
  // and not within a `context` prop.
  if (source === noticeSource.financial) return screenToOpen(screenName.LEADS_CARD, context);
  // Here the product's id is in `objId`. Without a usable one, the result is undefined.
  if (source === noticeSource.service) return messageProductTarget({ id: params.objId }, context);
  // A source without an entry in `consultedContent` opens nothing, and neither does a missing
  // source.
  return consultedContent[source]?.(params, context);
};

/** The screens that messages open, by message type. The agenda's reminders have the same types. */
export const targetByMessageType = byCode<Readonly<Record<MessageCode, Target | undefined>>>({
  [MessageType.DAILY_COMMUNICATION]: reminder,
  [MessageType.INVESTMENT]: reminder,
  [MessageType.OTHERS]: reminder,
  [MessageType.NOTICE]: notice,
  [MessageType.BIRTHDAY_REMIND]: customer,
  [MessageType.INVITE_CUSTOMER]: customer,
  [MessageType.SERVICE_REMIND]: product,
  [MessageType.RESERVATION_REMIND]: ({ params: { status } }) =>
    screenToOpen(screenName.STUDIO_APPOINT, { appointStatus: asNumber(status) }),
  // The status is fixed, whatever the message's `params` contain, unlike for `RESERVATION_REMIND`,
  // which takes it from the message.
  [MessageType.PRINT_ORDER_REMIND]: () => screenToOpen(screenName.STUDIO_APPOINT, { appointStatus: invest.statusEnum.SIGNED }),
  [MessageType.INVESTMENT_REMIND]: () => screenToOpen(screenName.STUDIO_DISCLOSURE_LIST),
  [MessageType.COOPERATE_REMIND]: ({ params: { id, name } }) => screenToOpen(screenName.INVITATIONS_DETAIL, { id, name }),
  [MessageType.CUSTOMER_COMMUNICATION]: () => screenToOpen(screenName.TRACKING_LIST),
  [MessageType.MARKET_ACTIVITY_REMIND]: ({ params: { no } }, context) => activityTarget({ no }, context),
  [MessageType.POLICY_PAPER_REMIND]: undefined,
  [MessageType.CONSULTING_SERVICE]: consultation,
});
