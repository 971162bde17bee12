import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Agenda } from "./Agenda";

const LATER = 500;

const handlers = { onCalendarScrollableChange() {}, onDayPress() {}, onDayChange() {}, async onRefresh() {} };
const renderItem = ({ memo }: { memo: string }) => memo;

it("keeps the scroll position until another day is selected or the list begins with another day", async () => {
  vi.setSystemTime(new Date("2026-03-08T12:00:00+08:00"));
  const agenda = (selected: string, ...days: string[]) => {
    const items = days.flatMap((day) => Array.from({ length: 20 }, (_, index) => ({ day, memo: `${day} ${index}` })));
    return <Agenda items={items} selected={selected} markDays={new Set()} isOpen={false} renderItem={renderItem} {...handlers} />;
  };
  const { rerender } = render(agenda("2026-03-08", "2026-03-08", "2026-03-09"));
  const area = screen.getByText("2026-03-08 0").closest("[class*=area]")!;
  const scrollOn = () => {
    fireEvent.wheel(area);
    fireEvent.scroll(area, { target: { scrollTop: LATER } });
  };
  const show = (...days: Parameters<typeof agenda>) => act(async () => rerender(agenda(...days)));

  scrollOn();
  await show("2026-03-08", "2026-03-08", "2026-03-09");
  expect(area.scrollTop).toBe(LATER);
  await show("2026-03-09", "2026-03-08", "2026-03-09");
  expect(area.scrollTop).not.toBe(LATER);

  scrollOn();
  await show("2026-03-09", "2026-03-09");
  expect(area.scrollTop).not.toBe(LATER);

  scrollOn();
  fireEvent.click(screen.getByRole("button", { name: /^3月9日/ }));
  await show("2026-03-09", "2026-03-09");
  expect(area.scrollTop).not.toBe(LATER);
});

it("turns to other months, and returns to that of the selected day", () => {
  const onMonthChange = vi.fn<(firstDay: string) => void>();
  const agenda = (selected: string) => (
    <Agenda
      items={[]}
      selected={selected}
      markDays={new Set()}
      isOpen
      renderItem={renderItem}
      {...handlers}
      onMonthChange={onMonthChange}
    />
  );
  const { rerender } = render(agenda("2026-12-31"));
  fireEvent.click(screen.getByRole("button", { name: "下个月" }));
  screen.getByText("2027年1月");
  screen.getByRole("button", { name: /1月31日/ });
  rerender(agenda("2026-11-08"));
  screen.getByText("2026年11月");
  const selectDay = () => rerender(agenda("2026-11-09"));
  const closeMonth = () => fireEvent.click(screen.getByRole("button", { name: "月历" }));
  for (const returnToSelection of [selectDay, closeMonth]) {
    fireEvent.click(screen.getByRole("button", { name: "上个月" }));
    screen.getByText("2026年10月");
    returnToSelection();
    screen.getByText("2026年11月");
  }
  expect(onMonthChange.mock.calls.flat()).toEqual([
    "2026-12-01",
    "2027-01-01",
    "2026-11-01",
    "2026-10-01",
    "2026-11-01",
    "2026-10-01",
    "2026-11-01",
  ]);
});
