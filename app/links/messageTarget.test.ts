/*
 * Pins down which screen and props `messageTarget` gives for a message type and its params. The
 * tests go through `opened`, which adds the same text and dates to each message and reduces the
 * target to a pair of screen and props. The base addresses are set before each test, because the
 * expected product and notice addresses are built from them.
 */
import { beforeEach, expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { DeviceModule } from "@/native/DeviceModule";
import { adviser } from "@tests/support/screens";
import { messageTarget } from "./messageTarget";

const { MessageType, noticeSource } = enumType;
/**
 * The name and token contain characters with a meaning in a query, so an unescaped value would
 * show: "a+b==" must arrive as "a%2Bb%3D%3D".
 */
const user = { ...adviser, id: 7, name1: "a+b==", token: "t&t" };
const context = { user, token: user.token };

const latest = { memo: "您有一条新消息", remindDate: "2026-03-08 09:30:00", remindDateStr: "3-08" };
/**
 * Stays undefined without a target, so that a test can tell this from a screen without props.
 */
const opened = (remindType: number, params?: Record<string, unknown>) => {
  const target = messageTarget({ ...latest, remindType, params }, context);
  return target && [target.screen, target.props];
};

beforeEach(() => {
  // `h5` ends with a slash because `noticePage` appends the file name directly.
  env.kro = { ...env.kro, h5: "https://own.example/app/", insH5: "https://ins.example" };
});

// The params aren't just passed on: the status "-1" becomes a number, missing params still open a
// screen, and `no` is dropped from an invitation.
it.each([
  [MessageType.DAILY_COMMUNICATION, { id: 3 }, screenName.CALENDAR_DETAIL, { id: 3 }],
  [MessageType.BIRTHDAY_REMIND, { id: 3 }, screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { id: 3 }, user, token: "t&t" }],
  [MessageType.RESERVATION_REMIND, { status: "-1" }, screenName.STUDIO_APPOINT, { appointStatus: -1 }],
  [MessageType.PRINT_ORDER_REMIND, undefined, screenName.STUDIO_APPOINT, { appointStatus: 3 }],
  [MessageType.COOPERATE_REMIND, { id: 3, name: "周明", no: 1 }, screenName.INVITATIONS_DETAIL, { id: 3, name: "周明" }],
  [MessageType.MARKET_ACTIVITY_REMIND, { no: "HD1" }, screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { no: "HD1" }, context }],
])("message type %i about %j opens %s", (type, params, screen, props) => {
  expect(opened(type, params)).toEqual([screen, props]);
});

it("distinguishes the kinds of products, even if their codes are texts", () => {
  const about = (params: object) => opened(MessageType.SERVICE_REMIND, { id: 5, name: "稳盈", newTemplate: 1, ...params });
  // `source` takes precedence here: `firstProperty` is 4 as in the next case, yet the insurance
  // page opens.
  expect(about({ source: "3", productId: 40001, firstProperty: 4 })).toEqual([
    screenName.SERVICE_ONLINEINS,
    { uri: `https://ins.example/product/40001?version=${DeviceModule.version}&id=5&tokens=t%26t&faid=7&name1=a%2Bb%3D%3D` },
  ]);
  expect(about({ firstProperty: "4", productNo: "NP1", templateId: "611" })).toEqual([
    screenName.SERVICE_V2_DETAIL,
    { title: "产品详情", product: { no: "NP1", templateId: "611" }, context },
  ]);
  expect(about({ firstProperty: 1 })).toEqual([
    screenName.SERVICE_DETAIL,
    { title: "稳盈", product: { id: 5, name: "稳盈" }, newTemplate: 1, context },
  ]);
});

it("escapes a notice's id in its address", () => {
  // Unescaped, the "&" in this id would start a `token` parameter of its own.
  expect(opened(MessageType.NOTICE, { id: "a&token=x" })).toEqual([
    screenName.H5SCREEN,
    { source: { uri: "https://own.example/app/noticeDetail.html?value=a%26token%3Dx&entId=11&token=&appkey=" }, title: "通知" },
  ]);
});

// `toEqual` would fail on an extra `center: true`, so these ids must count as the enterprise's
// own.
it.each([
  [{ source: noticeSource.financial }, screenName.LEADS_CARD, { user, token: "t&t" }],
  [{ source: noticeSource.education, ieType: "TOPIC" }, screenName.EDUCATION_TOPIC_DETAIL, { course: { id: 9, type: "TOPIC" } }],
  [{ source: noticeSource.education, ieType: "VIDEO" }, screenName.EDUCATION_MEDIA_DETAIL, { course: { id: 9, type: "VIDEO" } }],
  [{ source: noticeSource.headline }, screenName.LEADS_HEADLINE, { context, id: 9 }],
  [{ source: noticeSource.liveShow }, screenName.LIVE_SHOW_DETAIL, { id: 9 }],
])("a consultation about %j opens %s", (params, screen, props) => {
  expect(opened(MessageType.CONSULTING_SERVICE, { objId: 9, ...params })).toEqual([screen, props]);
});

it("opens nothing for a message without a target, or of an unknown type", () => {
  expect(opened(MessageType.POLICY_PAPER_REMIND, { id: 3 })).toBeUndefined();
  expect(opened(MessageType.CONSULTING_SERVICE, { source: 9 })).toBeUndefined();
  // `Number("constructor")` is NaN, so the lookup can't reach the inherited `constructor` of the
  // table.
  expect(opened("constructor" as never)).toBeUndefined();
});
