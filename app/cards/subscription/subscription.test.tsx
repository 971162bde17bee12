/*
 * Drives a page's dispatcher with a tab bar handler and a real share sheet. Every request goes to
 * both handlers, and only a handler that returns a promise adds an entry to the reply.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import type { Selector } from "@/components/ModalSelector/Selector";
import { ModalSelector } from "@/uiKit";
import type { ShareChoice } from "./CardAction";
import { registor } from "./registor";
import { subscription } from "./subscription";

it("returns the choice in the share sheet, even if it was cancelled", async () => {
  const sheet = createRef<Selector>();
  render(<ModalSelector ref={sheet} maskOpacity={0.5} />);
  const tabSelected = vi.fn<(index: number) => void>();
  const page = subscription([registor.tabbar({ tabSelected }), registor.share(sheet.current!)]);
  const leave = async (way: () => void): Promise<ShareChoice[]> => {
    let answers: Promise<ShareChoice[]> | undefined;
    // Not awaited yet: the reply settles only once `way` has left the sheet.
    act(() => void (answers = page.dispatch({ type: "SHOW_SHARE_SHEET", data: {} })));
    act(way);
    const result = await answers!;
    // A choice resolves the promise before the sheet is told to hide. If the sheet were still
    // shown, the next request would be answered at once with `success: false`.
    await vi.waitFor(() => expect(sheet.current!.isShow()).toBe(false));
    return result;
  };
  expect(await leave(() => void fireEvent.click(dom.getByText("朋友圈")))).toEqual([{ success: true, shareType: "朋友圈" }]);
  expect(await leave(() => void fireEvent.click(dom.getByText("取消")))).toEqual([{ success: false }]);
  expect(await leave(() => sheet.current!.cancel())).toEqual([{ success: false }]);

  // Neither handler returns anything here, so the list is empty, and the missing index becomes 0.
  expect(await page.dispatch({ type: "SWITCH_TABBAR", data: {} })).toEqual([]);
  expect(tabSelected.mock.calls).toEqual([[0]]);
});
