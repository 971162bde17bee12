/*
 * Checks the card mainly through its form handle and the visible text. The handle is shared by the
 * form tests and refers to the card that is mounted at the time. Validation answers at once but
 * shows its alert later, so the tests use fake timers and advance them before they look for a
 * dialog.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { Card } from "./Card";
import type { CardForm } from "./CardForm";
import type { FormEntry } from "./FormRows";

const form = createRef<CardForm>();
/**
 * Makes a text row that must not be empty; `hint` is the message if it is. Without `as const`,
 * `type` would widen to a plain string.
 */
const needed = (hint: string) => ({ type: "input", valid: { nullable: false, hint } }) as const;
const drawForm = (data: FormEntry[]) => render(<Card ref={form} type="setting" data={{ data }} />);
/**
 * Counts text boxes only, so in the first test `field(0)` is the amount, not the customer row
 * above it.
 */
const field = (place: number) => screen.getAllByRole("textbox")[place]!;

beforeEach(() => void vi.useFakeTimers());

it("shows the message of the first invalid row, and focuses that row", () => {
  drawForm([{ name: "客户", value: "周雅琴" }, [needed("请填写金额"), needed("请填写期限")], needed("请填写备注")]);
  const check = () => {
    const answer = form.current!.valid();
    // The answer is already there, but the alert and the focus need this time to take effect.
    act(() => vi.advanceTimersByTime(100));
    const alert = screen.queryByRole("alertdialog")?.getAttribute("aria-label");
    if (alert) fireEvent.click(screen.getByText("确定"));
    return [answer, alert];
  };
  // With the amount filled in, the term is the first empty row, although it is in the same group.
  fireEvent.change(field(0), { target: { value: "50" } });
  expect(check()).toEqual([false, "请填写期限"]);
  expect(document.activeElement).toBe(field(1));

  // The row after the group is also checked, although the group has several rows.
  fireEvent.change(field(1), { target: { value: "180天" } });
  expect(check()).toEqual([false, "请填写备注"]);
  fireEvent.change(field(2), { target: { value: "无" } });
  expect(check()).toEqual([true, undefined]);
});

it("shows no alert after the card has unmounted", () => {
  const { unmount } = drawForm([needed("请填写金额")]);
  // Leaves the alert pending, so that the card unmounts before it is due.
  form.current!.valid();
  unmount();
  vi.advanceTimersByTime(100);
  expect(screen.queryByRole("alertdialog")).toBeNull();
});

it("finds rows by their names, also after rows were added and removed", () => {
  const draw = (isRich: boolean) => (
    <Card
      ref={form}
      type="setting"
      data={{
        data: [
          isRich && { ref: "trust", name: "家族信托", value: "未开通" },
          { ref: "risk", type: "selector", name: "风险等级" },
          { type: "input", name: "备注" },
        ],
      }}
    />
  );
  // The first entry is `false` here, which the form treats as no row.
  const { rerender } = render(draw(false));
  expect(form.current!.child("trust")).toBeUndefined();
  fireEvent.change(field(0), { target: { value: "周末联系" } });
  // The trust row now appears above the others. The text typed before must stay with its own row.
  rerender(draw(true));
  act(() => {
    form.current!.select("risk", "稳健型");
    // No row has this name, so the call must pass without an error.
    form.current!.select("nobody", "平衡型");
    form.current!.focus();
  });
  screen.getByText("稳健型");
  // Only the remark is a text input; the selector and the plain row don't count.
  expect(form.current!.textInputs()).toHaveLength(1);
  expect((field(0) as HTMLInputElement).value).toBe("周末联系");
  // The remark has no `ref`, so its name comes from its place, counted from 0: trust is 0, risk is
  // 1 and the remark is 2.
  expect(form.current!.child("card-info-2")?.getType()).toBe("input");
});

it("counts a text in its header, without emojis", () => {
  const onChangeText = vi.fn<(text: string) => void>();
  const draw = (value: string) => (
    <Card type="textarea" header={{ title: "沟通记录" }} maxLength={200} data={{ value }} onChangeText={onChangeText} />
  );
  const { container, rerender } = render(draw("已回访"));
  expect(container.textContent).toContain("3 / 200");
  fireEvent.change(field(0), { target: { value: "已回访😀，约周五" } });
  // The emoji is gone before the callback runs. Three characters, a comma and three more give the
  // 7 in the header.
  expect(onChangeText.mock.calls).toEqual([["已回访，约周五"]]);
  expect(container.textContent).toContain("7 / 200");
  // A new `value` replaces the typed text, so the count must follow it down to 0.
  rerender(draw(""));
  expect(container.textContent).toContain("0 / 200");
});

it("shows a menu beside the title unless it is hidden, and updates the rows of a table", () => {
  const onPress = vi.fn<() => void>();
  const draw = (visible: boolean, value: number) => (
    <Card
      type="table"
      header={{ title: "历史净值", menu: { name: "更多", visible, onPress } }}
      data={{ header: { date: "日期", value: "单位净值" }, data: [{ date: "09-12", value }] }}
    />
  );
  const { rerender } = render(draw(true, 0));
  fireEvent.click(screen.getByText("更多"));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The value 0 is drawn as a dash.
  screen.getByRole("cell", { name: "-" });
  // Hides the menu and changes the value in one step, so the rows must not keep their first data.
  rerender(draw(false, 1.08));
  screen.getByRole("cell", { name: "1.08" });
  expect(screen.queryByText("更多")).toBeNull();
});
