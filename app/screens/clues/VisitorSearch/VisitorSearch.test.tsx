/*
 * Drives the search screen as a user would, by typing, pressing Enter, scrolling and tapping. The
 * first test holds back the server's replies and releases them in an order of its own, to show
 * that a late page of an old search is dropped. The second checks what a tap on each part of a new
 * visitor's row opens, using the calls recorded in push.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global, screenName } from "@/common";
import { api } from "@/net/api";
import type { Visitor } from "@/net/records/Visitor";
import { press, signIn, spaceOutTaps } from "@tests/support/screens";
import { VisitorSearch } from "./VisitorSearch";

type Reply = Awaited<ReturnType<typeof api.getInvestorList>>;

const push = vi.fn<(screen: string, params: object) => void>();

beforeEach(async () => {
  spaceOutTaps();
  global.appUserConfig = {};
  await signIn();
  vi.spyOn(VisitorSearch.prototype, "pushModal").mockImplementation(push.mockReset());
});

/**
 * Typing alone only fills the field; Enter starts the search. The async act lets the resulting
 * updates finish before the test goes on.
 */
async function searchFor(name: string) {
  const field = dom.getByLabelText("搜索全部联系人");
  fireEvent.change(field, { target: { value: name } });
  await act(async () => void fireEvent.keyDown(field, { key: "Enter" }));
}

/**
 * Scrolls first to the top and then far beyond the end of any list here, which makes the list ask
 * for its next page.
 */
async function scrollToEnd(row: string) {
  const area = dom.getByText(row).closest("[class*=area]")!;
  fireEvent.touchStart(area);
  for (const scrollTop of [0, 1e5]) await act(async () => void fireEvent.scroll(area, { target: { scrollTop } }));
}

/**
 * By default as long as the pageSize of 20, so that the list has reason to ask for another page.
 * The names carry their index, from "陈0" to "陈19".
 */
const page = (name: string, count = 20): Reply => ({
  success: true,
  param: { content: Array.from({ length: count }, (_, index) => ({ wechatId: `${name}${index}`, nickName: `${name}${index}` })) },
});

it("repeats a failed search, and never mixes the results of two searches", async () => {
  // Holds one function for each request, in the order of the requests. Calling it delivers the
  // reply, so the test decides when and in which order replies arrive.
  const answers: ((reply: Reply) => Promise<void>)[] = [];
  const call = vi
    .spyOn(api, "getInvestorList")
    .mockImplementation(() => new Promise((resolve) => answers.push((reply) => act(async () => resolve(reply)))));
  render(<VisitorSearch searchType="TRACK_LIST" />);
  // Nothing may be requested before the first search.
  expect(call).not.toHaveBeenCalled();

  await searchFor("陈");
  await answers[0]!({ success: false, msg: "服务繁忙" });
  expect(dom.getByRole("alert").textContent).toContain("服务繁忙");
  await press(dom.getByText("点击重试"));
  await answers[1]!(page("陈"));
  await scrollToEnd("陈0");
  await searchFor("王");
  // The request for "王" is number 3 and is answered before number 2, the second page of "陈". That
  // page then comes too late, and its five names must not show up.
  await answers[3]!(page("王", 3));
  await answers[2]!(page("陈明", 5));

  // The second query equals the first because the retry asks for page 0 again; the third comes
  // from scrolling.
  expect(call.mock.calls.map(([query]) => query)).toMatchObject([
    { wechatName: "陈", page: 0, pageSize: 20 },
    { wechatName: "陈", page: 0, pageSize: 20 },
    { wechatName: "陈", page: 1, pageSize: 20 },
    { wechatName: "王", page: 0, pageSize: 20 },
  ]);
  expect(dom.getAllByText(/^[陈王]/).map(({ textContent }) => textContent)).toEqual(["王0", "王1", "王2"]);
});

// The first visitor has a source and thus two buttons, picture and text. The second has none, and
// only the picture can be pressed.
it("opens a new visitor from their picture, and their path from the text", async () => {
  const [sent, unknown]: Visitor[] = [
    {
      wechatInfoId: "900012",
      nickName: "田安琪",
      sourceHeader: { title: "家族信托答疑专场", respondent: { realm: "LIVE" } },
      sourceRealm: "USER",
    },
    { wechatInfoId: "900013", nickName: "吴鹏飞" },
  ];
  vi.spyOn(api, "getTodayNew").mockResolvedValue({ success: true, param: { content: [sent!, unknown!] } });
  render(<VisitorSearch searchType="TRACK_INCREASE" />);
  await searchFor("");
  const rows = dom.getAllByRole("button", { name: /田安琪|吴鹏飞/ });
  // The pictures have no text of their own, hence the empty strings; the buttons were found by
  // their accessible names.
  expect(rows.map(({ textContent }) => textContent)).toEqual([
    "",
    "田安琪人脉路径来源: 林晓峰 转发直播内容 家族信托答疑专场最近访问:-",
    "",
  ]);

  for (const row of rows) await press(row);
  // The visitor's screen gets a wechatId copied from wechatInfoId, while the path's screen gets
  // the record unchanged.
  expect(push.mock.calls).toEqual([
    [screenName.LEADS_TRACK_DETAIL, { customer: { ...sent, wechatId: "900012" } }],
    [screenName.LEADS_TRACK_INCREASE_DETAIL, { item: sent }],
    [screenName.LEADS_TRACK_DETAIL, { customer: { ...unknown, wechatId: "900013" } }],
  ]);
});
