import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { SHARE_ACTIONS } from "./SHARE_ACTIONS";
import type { ShareAction } from "./SHARE_ACTIONS";
import { ShareSelector } from "./ShareSelector";

const onAction = vi.fn<(action: ShareAction) => void>();

it("reports the chosen entry, and doesn't show the heading", () => {
  render(<ShareSelector onAction={onAction} />);
  expect(dom.queryByText("分享到:")).toBeNull();
  for (const name of ["微信好友", "取消"]) fireEvent.click(dom.getByRole("button", { name }));
  expect(onAction.mock.calls).toEqual([[SHARE_ACTIONS[1]], [SHARE_ACTIONS[3]]]);
});

it("keeps the state of each checkbox", () => {
  const onCheck = vi.fn<(isChecked: boolean) => void>();
  const actions: ShareAction[] = [
    { name: "分享到:" },
    { name: "附上名片", type: "checkbox" },
    { name: "附上海报", type: "checkbox" },
    { name: "取消", type: "cancel" },
  ];
  render(<ShareSelector actions={actions} checked onCheck={onCheck} onAction={onAction} />);
  const card = dom.getByRole("checkbox", { name: "附上名片" });
  fireEvent.click(card);
  fireEvent.click(card);
  fireEvent.click(card);
  expect(onCheck.mock.calls).toEqual([[false], [true], [false]]);
  expect(dom.getAllByRole("checkbox", { checked: true }).map(({ textContent }) => textContent)).toEqual(["附上海报"]);
});
