/*
 * Runs the screen through its radio buttons and save button, with a mock in place of the server
 * call and a `REPLACE` listener in place of the open paper. Before each test the screen is
 * rendered from the same blocks, without a comment by the adviser. A test then picks a headline,
 * saves, and checks what reached the mock and the listener.
 */
import { cleanup, fireEvent, render, screen as dom, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { PageBlock } from "@/cards/SharePageModules/PageBlock";
import { api } from "@/net/api";
import type { HeadlineItem } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { press, spaceOutTaps } from "@tests/support/screens";
import { onPaperChange } from "../paperChanges";
import { ReplaceHeadline } from "./ReplaceHeadline";

const [lead, second, bonds, cars] = ["头条", "第二条", "债市", "汽车"].map((title, index): HeadlineItem => ({ id: `I${index}`, title }));

/**
 * Candidates come from the `FINANCE` block, which gives just its first item, and from blocks
 * without a type. That leaves 头条, 债市 and 汽车: 第二条 is dropped, `U5` counts in spite of `hide`, and
 * `U6` adds nothing because it has no items.
 */
const data: PageBlock[] = [
  { type: "CALENDAR", calendarTitle: "宜定投" },
  { type: "AUDIO", data: { url: "/a.mp3" } },
  { type: "CARD" },
  { type: "OVERVIEW", id: "U1", items: [{ id: "O1", title: "速览" }] },
  { type: "FINANCE", id: "U2", items: [lead!, second!] },
  { type: "STOCK", id: "U3", items: [{ index_name: "HSI.HI", now: 1, change: 1, pct_change: 1 }] },
  { id: "U4", items: [bonds!] },
  { id: "U5", hide: true, items: [cars!] },
  { id: "U6" },
  { type: "ADSHOW", picture: "/a.png" },
  { type: "PRODUCT", product: [] },
];

const replace = vi.fn<typeof api.replaceFinance>();
const onReplace = vi.fn<(item: HeadlineItem, blockId: Id) => void>();
let stop: () => void;

beforeEach(() => {
  // The reset drops replies queued by an earlier test, as well as its calls.
  vi.spyOn(api, "replaceFinance").mockImplementation(replace.mockReset());
  onReplace.mockClear();
  stop = onPaperChange({ REPLACE: onReplace, COMMENT: vi.fn<() => void>() });
  spaceOutTaps();
  render(<ReplaceHeadline data={data} />);
});

afterEach(() => stop());

const pick = (name: string) => fireEvent.click(dom.getByRole("radio", { name }));
/**
 * Returns a list, so a second checked button would fail the comparison too.
 */
const selected = () => dom.getAllByRole("radio", { checked: true }).map(({ textContent }) => textContent);
const save = () => press("保存");

it("offers the current headline and the news below it, and doesn't save an unchanged headline", async () => {
  expect(dom.getAllByRole("radio").map(({ textContent }) => textContent)).toEqual(["头条", "债市", "汽车"]);
  expect(selected()).toEqual(["头条"]);
  await save();
  pick("债市");
  expect(selected()).toEqual(["债市"]);
  // Picking the current headline clears the choice, so the save after it has nothing to send.
  pick("头条");
  await save();
  expect(replace).not.toHaveBeenCalled();
});

it("keeps a refused choice, and updates the paper once one is saved", async () => {
  // Refuses the first save and accepts those after it.
  replace.mockResolvedValueOnce({ success: false, code: 1 }).mockResolvedValue({ success: true });
  pick("汽车");
  await save();
  dom.getByText("替换失败");
  expect(selected()).toEqual(["汽车"]);
  expect(onReplace).not.toHaveBeenCalled();
  await save();
  // The id sent is that of the block being changed, `U2`, and not `U5`, where 汽车 comes from.
  expect(replace.mock.lastCall).toEqual([expect.objectContaining({ itemId: cars!.id, uriId: "U2" })]);
  expect(onReplace.mock.calls).toEqual([[cars, "U2"]]);
});

it("updates the paper even if the screen was closed before the reply", async () => {
  // A placeholder until the promise below hands over its `resolve`, which happens as soon as it's
  // constructed.
  let answer = (_reply: { success: boolean }) => {};
  replace.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  pick("债市");
  await save();
  cleanup();
  answer({ success: true });
  await vi.waitFor(() => expect(onReplace.mock.calls).toEqual([[bonds, "U2"]]));
});

it("asks for confirmation if the adviser's comment would be deleted", async () => {
  // The screen chooses between asking and saving at once when it's constructed, so it has to be
  // mounted anew with `hasOpinion`.
  cleanup();
  render(<ReplaceHeadline data={data} hasOpinion />);
  replace.mockResolvedValue({ success: true });
  pick("债市");
  const answer = async (text: string) => {
    await save();
    await press(within(dom.getByRole("alertdialog", { name: /评论将被删除/ })).getByText(text));
  };
  await answer("取消");
  expect(replace).not.toHaveBeenCalled();
  await answer("确定");
  expect(replace).toHaveBeenCalledOnce();
});
