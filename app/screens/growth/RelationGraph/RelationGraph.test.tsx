/*
 * Tests the relation graph screen without drawing a graph. A mock takes the place of the graph
 * view and stores the props it receives, and the tests call these handlers to play the part of the
 * graph: loading finished, a visitor was held, the headline was pressed. Replies come from spies
 * on the API, and pushed screens and toasts are collected in two mocks that are reset before each
 * test.
 */
import { act, screen as dom } from "@testing-library/react";
import type { ComponentProps } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import type { AtlasRoot } from "./graph/AtlasNode";
import type { RelationGraphView } from "./graph/RelationGraphView";
import { RelationGraph } from "./RelationGraph";

/**
 * Holds the props of the latest render, so a handler should be read from it at the moment of use.
 */
let graph: ComponentProps<typeof RelationGraphView>;
// Vitest moves this call above the imports. That works because `graph` is only touched when the
// component renders, not when the factory runs. `void` makes the component return undefined, so it
// renders nothing.
vi.mock("./graph/RelationGraphView", () => ({ RelationGraphView: (props: typeof graph) => void (graph = props) }));

const busy = { success: false as const, msg: "服务繁忙" };
const root: AtlasRoot = { type: 0, id: "fa101", children: [{ type: 1, id: "group-1-0", group: 1, page: 1 }] };
const investor = { type: 2, nodeId: "900036" } as const;
/**
 * Has neither gender, address nor time of visit, so that the dialog's "-" for missing values is
 * tested too.
 */
const detail = { unionId: "union900036", nickname: "袁秀英", avatar: "", recentVisitContent: "财经早报", touchNum: 3 };
const push = vi.fn<(screen: string, params?: object) => void>();
const toast = vi.fn<(text?: string) => void>();

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(api, "getMarketingInvestorInfluenceScore").mockResolvedValue({ success: true, param: { score: 86, ratio: "35%" } });
  vi.spyOn(api, "getMarketingDetail").mockResolvedValue(detail);
  vi.spyOn(api, "getWechatInfoIdByUnionId").mockResolvedValue({ success: true, param: "900036" });
  vi.spyOn(RelationGraph.prototype, "pushModal").mockImplementation(push.mockReset());
  vi.spyOn(RelationGraph.prototype, "showToast").mockImplementation(toast.mockReset());
});

/**
 * Nothing counts as loaded until `onDataLoadEnd` is called here. Omitting the argument, or passing
 * undefined, uses the root that has one group.
 */
async function open(found: AtlasRoot | undefined = root): Promise<void> {
  await renderAsync(<RelationGraph />);
  act(() => graph.onDataLoadEnd!(found));
}
/**
 * Returns the handler's promise to `act`, so awaiting `hold` waits for both requests and the state
 * update after them.
 */
const hold = () => act(async () => graph.onUserPress!(investor));
const score = () => dom.queryByText(/^您的人脉影响力/)?.textContent;

// The second case has a score of 0 and an empty ratio, which must appear as "0分" and "0%" and not
// count as a failure.
it.each([
  [{ success: true, param: { score: 86, ratio: "35%" } }, "您的人脉影响力分值为86分，超过了35%的同事。"],
  [{ success: true, param: { score: 0, ratio: "" } }, "您的人脉影响力分值为0分，超过了0%的同事。"],
])("shows the adviser's influence score: %o", async (reply, text) => {
  vi.mocked(api.getMarketingInvestorInfluenceScore).mockResolvedValue(reply);
  await open();
  expect(score()).toBe(text);
});

it("offers to reload the influence score after a failure", async () => {
  vi.mocked(api.getMarketingInvestorInfluenceScore).mockResolvedValueOnce(busy);
  await open();
  expect(score()).toBeUndefined();
  await press("人脉影响力分值加载失败，点击重试");
  expect(score()).toBe("您的人脉影响力分值为86分，超过了35%的同事。");
});

it("hides the influence score if there are no visitors, and opens the latest morning paper if there is one", async () => {
  await open({ ...root, children: [] });
  expect(score()).toBeUndefined();
  const ask = vi.spyOn(api, "getLatestHeadline");
  // One reply for each outcome: a failure shows its own message, a success without a paper shows a
  // fixed one, and the last opens the paper with its id.
  for (const reply of [busy, { success: true }, { success: true, param: { headline: { id: 190007 } } }]) {
    ask.mockResolvedValueOnce(reply);
    await act(async () => graph.toHeadline());
  }
  expect(toast.mock.calls.flat()).toEqual(["服务繁忙", "暂无新发布早报"]);
  expect(push.mock.calls).toEqual([[screenName.LEADS_HEADLINE, { id: 190007 }]]);
});

it("shows a visitor's details after a long press, and opens the visitor's page", async () => {
  await open();
  await hold();
  expect(api.getMarketingDetail).toHaveBeenLastCalledWith({ advisorId: "fa101", groupId: 11, investorId: "900036" });
  const facts = dom.getAllByText(/：|^可引荐/).map(({ textContent }) => textContent);
  expect(facts).toEqual([
    "昵称：袁秀英",
    "性别：-",
    "地区：-",
    "最近访问时间：-",
    "最近访问内容：财经早报",
    "可引荐 3 人，在图谱中点击头像查看",
  ]);
  await press("查看更多");
  // The dialog's `unionId` and `nickname` arrive here as `unionid` and `nickName`, and the id
  // comes from the second request.
  const customer = { wechatId: "900036", unionid: "union900036", nickName: "袁秀英", avatar: "" };
  expect(push.mock.calls).toEqual([[screenName.LEADS_TRACK_DETAIL, expect.objectContaining({ customer })]]);
});

it("reports why a visitor's details can't be shown", async () => {
  await open();
  vi.mocked(api.getMarketingDetail).mockResolvedValueOnce(busy).mockResolvedValueOnce({ nickname: "袁秀英" });
  vi.mocked(api.getWechatInfoIdByUnionId).mockResolvedValueOnce({ success: true }).mockResolvedValueOnce(busy);
  // The first hold fails at the details and the second finds no `unionId`, so neither sends the
  // second request. The third and fourth get the usual details again and use up its two replies: a
  // success without an id, then a failure. This gives the four messages in order.
  for (let time = 0; time < 4; time += 1) await hold();
  expect(toast.mock.calls.flat()).toEqual(["服务繁忙", "未查到用户信息", "该微信用户不存在", "服务繁忙"]);
  expect(dom.queryByRole("dialog")).toBeNull();
});

it("keeps an open dialog if a visitor's details arrive late", async () => {
  await open();
  await press("人脉影响力分值说明");
  await hold();
  expect(dom.getAllByRole("dialog").map((dialog) => dialog.getAttribute("aria-label"))).toEqual(["人脉影响力分值说明"]);
  await press("知道了");
  // With the explanation closed, the same long press now opens the visitor's details.
  await hold();
  dom.getByRole("dialog", { name: "客户简介" });
});
