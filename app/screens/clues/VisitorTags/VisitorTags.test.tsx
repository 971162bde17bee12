/*
 * Renders the tag screen with its API calls replaced by mocks and checks it from outside, through
 * button states, toasts and the lists handed to tagsChange. Before each test the mocks are emptied
 * and saving is set to succeed, so a test scripts just the replies that differ. The open helper
 * supplies the categories and renders the screen; the tests then press tags and read the outcome
 * through isBound and reportedTags.
 */
import { act, cleanup, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";
import { renderAsync, mockCall, press, spaceOutTaps } from "@tests/support/screens";
import { withBinding } from "./tagBinding";
import { VisitorTags } from "./VisitorTags";

const busy = { success: false, msg: "服务繁忙" };
const done = { success: true };
/**
 * Binds the first count tags of nine and withdraws tag 0. With a count of 8, ids 0 to 7 are bound,
 * but only seven of them have a button.
 */
const tagged = (count: number): VisitorTagCategory[] => [
  {
    id: 1,
    name: "投资偏好",
    tags: Array.from({ length: 9 }, (_, id) => ({ id, name: `标签${id}`, highlight: id < count, visible: id > 0 })),
  },
  { id: 2, name: "职业身份", tags: [] },
  { id: 3, name: "往年活动", tags: [{ id: 20, name: "读书会", highlight: false, visible: false }] },
];

const load = vi.fn<typeof api.getInvestorTagCategoryList>();
const bind = vi.fn<typeof api.investorTagBind>();
const unbind = vi.fn<typeof api.investorTagUnbind>();
const toast = vi.fn<(text?: string) => void>();
const tagsChange = vi.fn<(tags: VisitorTag[]) => void>();

beforeEach(() => {
  spaceOutTaps();
  mockCall("getInvestorTagCategoryList", load.mockReset());
  vi.spyOn(api, "investorTagBind").mockImplementation(bind.mockReset().mockResolvedValue(done));
  vi.spyOn(api, "investorTagUnbind").mockImplementation(unbind.mockReset().mockResolvedValue(done));
  vi.spyOn(VisitorTags.prototype, "showToast").mockImplementation(toast.mockReset());
  tagsChange.mockReset();
});

async function open(count: number) {
  load.mockResolvedValue({ success: true, param: tagged(count) });
  await renderAsync(<VisitorTags customer={{ wechatId: "900001" }} tagsChange={tagsChange} />);
}
const tag = (id: number) => dom.getByRole("button", { name: `标签${id}` });
const isBound = (id: number) => tag(id).getAttribute("aria-pressed") === "true";
/**
 * Gives one string per call, with the ids joined, so tags 0 and 5 read "05". This is unambiguous
 * while the reported ids have one digit.
 */
const reportedTags = () => tagsChange.mock.calls.map(([tags]) => tags.map(({ id }) => id).join(""));

it("leaves out empty categories and withdrawn tags, and offers to load again after an error", async () => {
  // Answers the first load only. The lasting reply set in open then serves the retry.
  load.mockResolvedValueOnce(busy);
  await open(0);
  dom.getByText(/^添加线索标签后/);
  await press(/服务繁忙.*点击重试/);
  expect(dom.getAllByRole("heading", { level: 2 }).map(({ textContent }) => textContent)).toEqual(["投资偏好", "往年活动"]);
  expect(dom.queryByRole("button", { name: /标签0|读书会/ })).toBeNull();
});

it("allows up to eight tags, including withdrawn ones, and another one after one has been removed", async () => {
  await open(8);
  await press(tag(8));
  expect(toast).toHaveBeenCalledWith("最多可添加8个标签");
  expect(bind).not.toHaveBeenCalled();
  await press(tag(3));
  await press(tag(8));
  expect(unbind).toHaveBeenCalledWith({ tagId: 3, wechatInfoId: "900001" });
  expect(bind).toHaveBeenCalledWith({ tagId: 8, wechatInfoId: "900001" });
  expect([isBound(3), isBound(8)]).toEqual([false, true]);
  // There is one report for each saved change. The refused ninth tag adds none.
  expect(reportedTags()).toEqual(["0124567", "01245678"]);
});

it("sends only one change of the same tag at a time, and undoes a refused one", async () => {
  await open(1);
  let answer = (_reply: typeof busy) => {};
  // Leaves the save of tag 4 pending until answer is called, so its second press meets a change
  // still under way. Tag 5 gets the default reply and is saved meanwhile.
  bind.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press(tag(4));
  await press(tag(4));
  await press(tag(5));
  expect(bind.mock.calls.map(([{ tagId }]) => tagId)).toEqual([4, 5]);
  await act(async () => answer(busy));
  dom.getByText("服务繁忙");
  expect([isBound(4), isBound(5)]).toEqual([false, true]);
  expect(reportedTags()).toEqual(["05"]);
});

it("reports a tag that was saved after the screen has closed, and shows it when opened again", async () => {
  await open(1);
  let answer = (_reply: typeof done) => {};
  bind.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press(tag(4));
  cleanup();
  await open(1);
  // The new screen has loaded while the save was still unanswered, so it can't know of tag 4 yet.
  expect(isBound(4)).toBe(false);
  // Has to be in place before invalidate, so that the reload finds tag 4 bound.
  load.mockResolvedValue({ success: true, param: withBinding(tagged(1), 4, true) });
  await act(async () => {
    answer(done);
    invalidate("getInvestorTagCategoryList");
  });
  expect(reportedTags()).toEqual(["04"]);
  expect(isBound(4)).toBe(true);
});
