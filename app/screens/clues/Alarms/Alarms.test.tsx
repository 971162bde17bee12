/*
 * Tests the three lists of `Alarms` and the numbers above them against stubbed API calls. The
 * setup answers for today's numbers and both share lists, while each test decides what the visitor
 * list returns. `getByText` throws if it finds nothing or more than one match, so a bare call is
 * already an assertion.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import type { VisitAlarm } from "@/net/records/Alarm";
import { renderAsync, press } from "@tests/support/screens";
import { Alarms } from "./Alarms";

/**
 * Builds a successful page, with its rows under `param.content`.
 */
const page = <Row,>(...content: Row[]) => ({ success: true, param: { content } });
const header = { type: "VIEW", title: "稳盈一号", respondent: { realm: "PRODUCT" } } as const;
const share = { shareId: "s1", header: { ...header, type: "SHARE_CHAT" } } as const;

beforeEach(() => {
  // A successful answer may carry null instead of numbers. The totals then show 0.
  vi.spyOn(api, "getStatisticToday").mockResolvedValue({ success: true, param: null! });
  vi.spyOn(api, "getAlarmShareSelf").mockResolvedValue(page(share));
  vi.spyOn(api, "getAlarmShareOther").mockResolvedValue(page({ ...share, nickname: "周雅琴" }));
});

it("opens the pressed visitor, share or forward, but no unknown visitor", async () => {
  const known = { nickname: "陈立群", header: { ...header, unionId: "union7", wechatId: "7", wechatInfoId: "7" } };
  // The first row has no `header`, so `Alarms` gives it no press handler. The second has the ids
  // that its target is built from.
  vi.spyOn(api, "getAlarmView").mockResolvedValue(page<VisitAlarm>({ nickname: "没有来源" }, known));
  const open = vi.spyOn(Alarms.prototype, "pushModal").mockReturnValue();
  await renderAsync(<Alarms />);
  fireEvent.click(dom.getByText("没有来源"));
  expect(open).not.toHaveBeenCalled();

  fireEvent.click(dom.getByText("陈立群"));
  // The adviser's own share has no nickname in this data, so its row is found by the empty visit
  // duration.
  fireEvent.click(dom.getByText("访问时长：-"));
  fireEvent.click(dom.getByText("周雅琴"));
  // `toMatchObject` ignores extra properties, such as the forward's `nickname`, but the number and
  // order of the calls must match.
  expect(open.mock.calls).toMatchObject([
    [screenName.LEADS_TRACK_DETAIL, { customer: { nickName: "陈立群", unionid: "union7", wechatId: "7" } }],
    [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE, { item: share }],
    [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT, { item: share }],
  ]);
});

it("shows each list as soon as it has loaded, even if the others fail", async () => {
  vi.spyOn(api, "getAlarmView").mockResolvedValue({ success: false, msg: "服务繁忙" });
  // This promise never settles, so the list is still loading when the assertions run.
  vi.spyOn(api, "getAlarmShareSelf").mockReturnValue(new Promise(() => {}));
  await renderAsync(<Alarms />);
  dom.getByText("周雅琴");
  dom.getByText("服务繁忙");
  dom.getByText("点击重试");
  expect(dom.getAllByText("累计：0")).toHaveLength(3);
});

it("also loads today's numbers again when 点击重试 is pressed", async () => {
  // The first load takes the one-time failure, and later loads get the visitor.
  vi.spyOn(api, "getAlarmView")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue(page({ nickname: "陈立群" }));
  // The setup has already replaced this method, so only its answers change here: a failure first,
  // then 37 recipients.
  vi.mocked(api.getStatisticToday)
    .mockResolvedValueOnce({ success: false })
    .mockResolvedValue({ success: true, param: { receiverNumber: 37 } });
  await renderAsync(<Alarms />);
  await press(dom.getByText("点击重试"));
  dom.getByText("陈立群");
  // The number is the element right after its label.
  expect(dom.getByText("访客人数").nextSibling?.textContent).toBe("37");
});
