/*
 * Renders the whole view with only the API and the tracking mocked, so that loading, placing and
 * tapping nodes run together. Buttons are found by their accessible names, which also shows
 * whether a node is closed or open.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { track } from "@/common";
import { api } from "@/net/api";
import type { GraphInvestor } from "@/net/records/GraphInvestor";
import { adviser, press, spaceOutTaps } from "@tests/support/screens";
import { RelationGraphView } from "./RelationGraphView";

const busy = { success: false as const, msg: "服务繁忙" };
const callbacks = {
  onDataLoadEnd: vi.fn<(root?: object) => void>(),
  onUserPress: vi.fn<(investor: GraphInvestor) => void>(),
  toHeadline: vi.fn<() => void>(),
};

beforeEach(() => {
  spaceOutTaps();
  // The callbacks are shared by all tests, so the calls of one test would otherwise count in the
  // next.
  for (const call of Object.values(callbacks)) call.mockReset();
  vi.spyOn(track, "point").mockReturnValue();
  // With twenty visitors to a page, 21 make two nodes, 组1 and 组2.
  vi.spyOn(api, "getHighValueDayCount").mockResolvedValue({ success: true, param: { 7: 21 } });
  vi.spyOn(api, "getHighValueDay").mockResolvedValue({ success: true, param: { content: [{ nodeId: "a", touchNum: 3 }] } });
  vi.spyOn(api, "getMarketingExpandSubGraphZvkg").mockResolvedValue({
    success: true,
    param: [{ nodeId: "b", touchNum: 1 }, { nodeId: "c" }],
  });
});

const open = () => render(<RelationGraphView user={adviser} {...callbacks} />);
/**
 * Waits for the button, since it may appear only after a reply.
 */
async function tap(name: string | RegExp): Promise<void> {
  const button = await dom.findByRole("button", { name });
  await press(button);
}

it("opens the visitors of a group, and then the people they know", async () => {
  open();
  await tap("近1周 组2 近1周访问过");
  await tap("访客 可引荐3人");
  await tap("访客 可引荐1人");
  // 组2 is page 1 for the server, which counts from 0.
  expect(vi.mocked(api.getHighValueDay).mock.calls).toMatchObject([[{ day: 7, page: 1 }]]);
  expect(vi.mocked(api.getMarketingExpandSubGraphZvkg).mock.calls).toMatchObject([[{ nodeId: "a" }], [{ nodeId: "b" }]]);
  const tracked = vi.mocked(track.point).mock.calls.map(([record, suffix]) => `${record!.config._name} ${suffix}`);
  expect(tracked).toEqual(["atlas_group long_press", "atlas_user long_press", "atlas_user long_press"]);
  // An open node no longer shows "近1周访问过", and isn't loaded again.
  await tap("近1周 组2");
  expect(api.getHighValueDay).toHaveBeenCalledOnce();
  // The group brought a. Opening a added b and c, and opening b added another c, because b itself
  // and its parent a are left out. That makes four, none of which shows a referral any more: a and
  // b are open, and c has no `touchNum`.
  expect(dom.getAllByRole("button", { name: "访客" })).toHaveLength(4);
});

it("can open a node again after a failure, even if another one has been opened meanwhile", async () => {
  let refuse: (reply: typeof busy) => void;
  // Holds back the first reply, for 组1, until `refuse` is called. 组2 gets the usual reply
  // meanwhile.
  vi.mocked(api.getHighValueDay).mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  open();
  await tap("近1周 组1 近1周访问过");
  await tap("近1周 组2 近1周访问过");
  await dom.findByRole("button", { name: "访客 可引荐3人" });
  await act(async () => refuse(busy));
  await dom.findByText("服务繁忙");
  await tap("近1周 组1 近1周访问过");
  // One visitor comes from 组2 and one from the second attempt at 组1.
  expect(await dom.findAllByRole("button", { name: "访客 可引荐3人" })).toHaveLength(2);
});

it("calls `onUserPress` after a long press on a visitor", async () => {
  open();
  await tap("近1周 组1 近1周访问过");
  // The pointer is never lifted, so the callback must come while the finger is still down.
  fireEvent.pointerDown(await dom.findByRole("button", { name: "访客 可引荐3人" }));
  await vi.waitFor(() => expect(callbacks.onUserPress).toHaveBeenCalledWith({ nodeId: "a", touchNum: 3, type: 2 }));
});

it("offers a retry after a failure, and the morning paper if there are no visitors", async () => {
  // The first load is refused. The retry succeeds without any counts, which gives a root without
  // children.
  vi.mocked(api.getHighValueDayCount).mockResolvedValueOnce(busy).mockResolvedValueOnce({ success: true, param: {} });
  open();
  await tap(/^服务繁忙.*点击重试/);
  await tap("去转发早报");
  expect(callbacks.toHeadline).toHaveBeenCalledOnce();
  // Called once for each finished load, with undefined for the refused one.
  expect(callbacks.onDataLoadEnd.mock.calls).toMatchObject([[undefined], [{ children: [] }]]);
});
