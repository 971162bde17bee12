/*
 * Checks the wording of the alarm rows by comparing their text, and which of them can be pressed.
 * The tables feed in headers of different realms and share types, including an unknown realm and
 * no header at all, because the words are put together from these.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import type { ReactElement } from "react";
import { expect, it, vi } from "vitest";
import type { ForwardAlarm, ShareAlarm } from "@/net/records/Alarm";
import type { ActivityHeader, VisitKind } from "@/net/records/Visitor";
import { Record } from "./Record";
import { Share } from "./Share";
import { SubRecord } from "./SubRecord";
import { Transmit } from "./Transmit";

const time = "2020-03-08T09:30:00";
/**
 * The title stays the same throughout, so differences in the expected words come from the realm
 * and the type.
 */
const about = (realm: string, type?: VisitKind): ActivityHeader => ({ type, title: "稳盈一号", respondent: { realm } });
const text = (row: ReactElement) => render(row).container.textContent;

// For MICROMARKETING the name stands alone, without the title. A missing header reads as a visit
// to "-".
it.each([
  [about("PRODUCT", "VIEW"), "访问了 产品：稳盈一号"],
  [about("MICROMARKETING", "SHARE"), "转发 智能名片 到微信"],
  [about("POSTER", "SHARE_CHAT"), "转发 精品海报：稳盈一号 到微信好友"],
  [about("PRODUCT", "SHARE_MOMENTS"), "转发 产品：稳盈一号到微信朋友圈"],
  [undefined, "访问了-"],
])("says what somebody did: %j", (header, deed) => {
  expect(text(<Record data={{ nickname: "周雅琴", time, duration: 62, header }} />)).toBe(
    `周雅琴2020-03-08 09:30${deed}浏览时长：01分02秒`,
  );
});

// 0 is treated like a missing duration, so the row must not claim 00秒.
it("shows a visit of 0 seconds as unknown", () => {
  expect(text(<Record data={{ nickname: "周雅琴", duration: 0 }} />)).toContain("浏览时长：-");
});

it("shows how many visitors a forward has brought, in the list and on its own screen", () => {
  const forward: ForwardAlarm = { shareId: "s2", nickname: "周雅琴", time, receiverNumber: 3, header: about("PRODUCT", "SHARE_CHAT") };
  const press = vi.fn<(pressed: ForwardAlarm) => void>();
  expect(text(<Transmit data={forward} onPress={press} />)).toBe(
    "周雅琴转发 产品：稳盈一号 到微信好友访客人数：3转发时间：2020-03-08 09:30",
  );
  fireEvent.click(dom.getByRole("button"));
  // The handler gets the forward itself, not the click event.
  expect(press.mock.calls).toEqual([[forward]]);
  // The same record heads the forward's own screen as a `Record`, where the number of visitors
  // replaces the viewing time.
  expect(text(<Record data={forward} isFromDetail />)).toContain("访客人数：3");
});

// Each row gives the header, the title line and the name after 分享. That name includes the title
// only if there is an `association`: HEADLINE gives 财经早报：稳盈一号, while plain CONTENT gives just
// 今日朋友圈. An unknown realm keeps its title but is named "-".
it.each([
  [about("CONTENT"), "今日朋友圈", "今日朋友圈"],
  [about("MICROMARKETING"), "营销主页", "智能名片"],
  [about("PRODUCT"), "稳盈一号", "产品"],
  [about("UNHEARD_OF"), "稳盈一号", "-"],
  [{ ...about("CONTENT"), association: { realm: "HEADLINE" } }, "今日朋友圈", "财经早报：稳盈一号"],
  [undefined, "-", "-"],
])("names what the adviser shared: %j", (header, title, kind) => {
  // `header &&` leaves an undefined header undefined; spreading it would produce an object with a
  // type, and the channel would appear.
  const share: ShareAlarm = { shareId: "s1", time, receiverNumber: 2, header: header && { ...header, type: "SHARE_CHAT" } };
  const way = header ? " 到微信好友" : "";
  expect(text(<Share data={share} />)).toBe(`${title}2020-03-08 09:30 分享 ${kind}${way}访客人数：2访问时长：-`);
});

it("shows all figures at the head of the share's own screen, which can't be pressed", () => {
  // `onPress` is passed on purpose: `isInner` has to overrule it. The 3725 seconds are 1 hour, 2
  // minutes and 5 seconds.
  render(<Share data={{ shareId: "s1", shareNumber: 4, totalDuration: 3725 }} isInner onPress={() => {}} />);
  dom.getByText("访问时长：01小时02分05秒");
  dom.getByText("转发次数：4");
  expect(dom.queryByRole("button")).toBeNull();
});

it("counts a visitor's forwards only for the adviser's own shares", () => {
  const visitor = { nickname: "周雅琴", lastViewTime: time, viewNumber: 2, totalDuration: 9, shareNumber: 1 };
  // Everything but the number of forwards is the same in both cases, so the second expectation
  // just appends to this text.
  const known = "周雅琴最近访问：2020-03-08 09:30访问次数：2访问时长：09秒";
  expect(text(<SubRecord data={visitor} />)).toBe(known);
  expect(text(<SubRecord data={visitor} isFromRecord />)).toBe(`${known}转发次数：1`);
});
