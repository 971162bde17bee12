/*
 * Checks that opening a dialog shows the kept element again, which puts it back in front.
 */
import { expect, it, vi } from "vitest";
import { openDialog } from "./modalDialog";
import { showAboveDialogs } from "./showAboveDialogs";

it("keeps an element in front of a dialog that opens later", () => {
  const openDialogs: number[] = [];
  const message = Object.assign(document.createElement("output"), {
    hidePopover: vi.fn<() => void>(),
    // Records how many dialogs are open at each call: 0 when the element is first shown, 1 when
    // `openDialog` raises it.
    showPopover: () => openDialogs.push(document.querySelectorAll("dialog[open]").length),
  });
  document.body.append(message);
  showAboveDialogs(message);
  const close = openDialog({ content: document.createElement("p"), label: "分享", cancel: () => {} });
  expect(openDialogs).toEqual([0, 1]);
  close();
  message.remove();
});
