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
