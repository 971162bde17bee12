/*
 * Tests the picker through its visible buttons, tabs and wheels. `open` renders and shows it with
 * mocked callbacks, and `press` controls the clock that the presses see. The callbacks arrive only
 * after the dialog has closed, so the tests wait for them.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef, type ComponentProps } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { PeriodPicker, type PeriodPickerHandle } from "./PeriodPicker";

// The wheels measure the height of an entry, whose style sheet isn't loaded in tests.
document.head.insertAdjacentHTML("beforeend", "<style>.adm-picker-view-item-height-measure { height: 40px }</style>");

type Answer = (start: Date, end: Date) => void;

async function open(props: Partial<ComponentProps<typeof PeriodPicker>> = {}) {
  const ref = createRef<PeriodPickerHandle>();
  const calls = { onPickerConfirm: vi.fn<Answer>(), onPickerCancel: vi.fn<Answer>() };
  // `endYear` is fixed because its default is the current year, which would change the wheels over
  // time. `props` comes last and can override everything before it.
  render(<PeriodPicker ref={ref} selectedValue={["2024年", "1月", "31日"]} endYear={2025} {...calls} {...props} />);
  act(() => ref.current!.show());
  return { ...calls, show: () => act(() => ref.current!.show()) };
}

/**
 * Bound before the spy is installed, because the mock calls it and would otherwise call itself.
 */
const now = performance.now.bind(performance);
let skipped = 0;
let moment: number | undefined;
// `void` keeps the spy from being returned, since Vitest would call a returned function as
// cleanup.
beforeEach(() => void vi.spyOn(performance, "now").mockImplementation(() => moment ?? now() + skipped));

/** Presses the buttons at the same moment, a second after the previous presses. */
const press = (...names: string[]) => {
  // `skipped` is never reset, so the clock also moves forward from one test to the next. Reading
  // the time into `moment` then freezes it for all the names.
  skipped += 1000;
  moment = performance.now();
  for (const name of names) fireEvent.click(screen.getByRole("button", { name }));
  moment = undefined;
};
const step = () => screen.getByRole("tab", { selected: true }).textContent;
const entries = (unit: string) => screen.getAllByText(new RegExp(`^\\d+${unit}$`)).length;

it("returns a period once `valid` accepts it, and starts with the first step when opened again", async () => {
  const valid = vi.fn<(start: Date, end: Date) => boolean>().mockReturnValueOnce(false).mockReturnValueOnce(true);
  const { onPickerConfirm, show } = await open({ valid });
  // The second of two quick taps must not confirm a step that has only just appeared.
  press("下一步", "确认");
  expect(valid).not.toHaveBeenCalled();
  // The first answer of `valid` is false, so the dialog stays at the second step. The next press
  // gets true.
  press("确认");
  expect(step()).toBe("结束时间");
  press("确认");
  const day = new Date(2024, 0, 31);
  await waitFor(() => expect(onPickerConfirm).toHaveBeenCalledExactlyOnceWith(day, day));
  expect(valid).toHaveBeenCalledTimes(2);
  show();
  expect(step()).toBe("开始时间");
});

it("offers only the days of the month, and moves to the last one if necessary", async () => {
  const { onPickerCancel } = await open();
  fireEvent.click(screen.getByText("2月"));
  await waitFor(() => expect(entries("日")).toBe(29));
  await waitFor(() => screen.getByRole("button", { name: "当前选择的是：29日" }));
  fireEvent.click(screen.getByText("2025年"));
  await waitFor(() => expect(entries("日")).toBe(28));
  press("取消");
  // Only the start was moved, from 31 January to 29 February 2024 and then to 28 February 2025.
  // Cancelling reports the dates without `valid`, even with the start after the end.
  await waitFor(() => expect(onPickerCancel).toHaveBeenCalledExactlyOnceWith(new Date(2025, 1, 28), new Date(2024, 0, 31)));
});

it("shows the last year instead of one outside the range, and confirms nothing without `valid`", async () => {
  const { onPickerConfirm } = await open({ selectedValue: ["1980年", "3月", "5日"] });
  // 1980 is before the default first year, 1990, so the last year replaces it.
  expect(screen.getByRole("button", { name: "当前选择的是：2025年" })).toBeTruthy();
  press("下一步");
  press("确认");
  expect(step()).toBe("结束时间");
  expect(onPickerConfirm).not.toHaveBeenCalled();
});
