/*
 * Checks that a press on a row has one meaning at a time: open the reminder, tick it, or nothing.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { AgendaEntry } from "./AgendaItem";
import { AgendaItem } from "./AgendaItem";

const entry: AgendaEntry = { day: "2026-03-08", date: "2026-03-08 09:30", type: 1, memo: "电话沟通", canDelete: true };
/**
 * Both mocks live outside the test and keep their calls across the rerenders, so the counts below
 * are running totals.
 */
const onPress = vi.fn<(entry: AgendaEntry) => void>();
const onChange = vi.fn<(change: { data: AgendaEntry; checked: boolean }) => void>();

it("opens the reminder when pressed, but only ticks it while the adviser selects reminders", () => {
  const { rerender } = render(<AgendaItem data={entry} onPress={onPress} onChange={onChange} />);
  fireEvent.click(dom.getByText("电话沟通"));
  expect(onPress.mock.calls).toEqual([[entry]]);

  rerender(<AgendaItem data={entry} chooseAble onPress={onPress} onChange={onChange} />);
  fireEvent.click(dom.getByText("电话沟通"));
  expect(onPress).toHaveBeenCalledOnce();
  expect(onChange.mock.calls).toEqual([[{ data: entry, checked: true }]]);

  // `chooseAll` must not bring a checkbox to a reminder that can't be deleted. The press has no
  // effect, and both totals stay at 1.
  rerender(<AgendaItem data={{ ...entry, canDelete: false }} chooseAble chooseAll onPress={onPress} onChange={onChange} />);
  fireEvent.click(dom.getByText("电话沟通"));
  expect(dom.queryByRole("checkbox")).toBeNull();
  expect([onPress.mock.calls.length, onChange.mock.calls.length]).toEqual([1, 1]);
});
