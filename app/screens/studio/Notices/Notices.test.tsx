import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { enumType, screenName } from "@/common";
import { api } from "@/net/api";
import type { Notice } from "@/net/records/Notice";
import { adviser, renderAsync, signIn } from "@tests/support/screens";
import { Notices } from "./Notices";
import { noticeTarget } from "./noticeTarget";

const { financial, service, activity, cotent, education, headline, helper, liveShow } = enumType.noticeSource;
const context = { user: adviser, token: "t" };

it.each<[notice: Notice, screen?: string, props?: object]>([
  [{ source: financial }],
  [{ source: service, productType: 1 }, screenName.SERVICE_DETAIL, { title: "稳盈", product: { id: 9 }, newTemplate: 1 }],
  [{ source: service, productType: 1, newTemplate: 0 }, screenName.SERVICE_DETAIL, { newTemplate: 0 }],
  [{ source: service, productType: 2 }, screenName.SERVICE_TRANSACTION_DETAIL, { title: "稳盈" }],
  [{ source: service, productType: 3 }, screenName.SERVICE_ONLINEINS],
  [{ source: service, productType: 4 }],
  [{ source: service }],
  [{ source: activity }, screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { no: 9 } }],
  [
    { source: cotent, subscribeCategory: "保险" },
    screenName.DISCOVERY_CONTENT_DETAIL,
    { param: { value: 9, subscribeCategory: "保险" }, type: 0 },
  ],
  [{ source: education, ieType: "TOPIC" }, screenName.EDUCATION_TOPIC_DETAIL, { course: { id: 9 } }],
  [{ source: education }, screenName.EDUCATION_MEDIA_DETAIL, { course: { id: 9 } }],
  [{ source: headline }, screenName.LEADS_HEADLINE, { id: 9 }],
  [{ source: helper }, screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id: 9 } }],
  [{ source: liveShow }, screenName.LIVE_SHOW_DETAIL, { id: 9 }],
  [{ source: 99 }],
])("finds the target of a booking through %j: %s", (notice, screen, props = {}) => {
  const target = noticeTarget({ objId: 9, objName: "稳盈", ...notice }, context);
  expect(target?.screen).toBe(screen);
  expect(target?.props ?? {}).toMatchObject(props);
});

it("opens the customer of each notice, and the content if there is one", async () => {
  await signIn(context.user);
  const booked = { investorId: 1001, investorName: "王建国", createTime: "2026-03-08 16:20:05" };
  const data = [
    { ...booked, source: financial },
    { ...booked, source: liveShow, objId: 9, objName: "信托答疑" },
  ];
  vi.spyOn(api, "searchNotice").mockResolvedValue({ success: true, data });
  const open = vi.spyOn(Notices.prototype, "openTarget").mockReturnValue();
  await renderAsync(<Notices />);
  expect(dom.getAllByRole("article").map(({ textContent }) => textContent)).toEqual([
    "2026-03-08 16:20:05王建国预约了咨询服务，请您尽快联系。",
    "2026-03-08 16:20:05王建国预约了信托答疑咨询服务，请您尽快联系。查看详情",
  ]);
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  const { INVESTOR_DETAIL, LIVE_SHOW_DETAIL } = screenName;
  expect(open.mock.calls.map(([target]) => target?.screen)).toEqual([INVESTOR_DETAIL, INVESTOR_DETAIL, LIVE_SHOW_DETAIL]);
});
