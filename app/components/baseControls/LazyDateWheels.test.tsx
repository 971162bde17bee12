import { fireEvent, render, screen as dom } from "@testing-library/react";
import { useState } from "react";
import { expect, it } from "vitest";
import LazyDateWheels from "./LazyDateWheels";

// The wheels measure the height of an entry, whose style sheet isn't loaded in tests.
document.head.insertAdjacentHTML("beforeend", "<style>.adm-picker-view-item-height-measure { height: 40px }</style>");

function Wheels() {
  const [date, setDate] = useState(new Date(2024, 0, 31));
  return (
    <>
      <LazyDateWheels date={date} onPick={setDate} />
      <output>{date.toDateString()}</output>
    </>
  );
}

/** Waits for the date, and until the wheel of the days has moved there. Before that, it ignores a press. */
async function untilPicked(date: string, day: string): Promise<HTMLElement> {
  await dom.findByText(date);
  return dom.findByRole("button", { name: `当前选择的是：${day}` });
}

it("moves to the last day of a shorter month, but lets the first day be chosen", async () => {
  render(<Wheels />);
  fireEvent.click(dom.getByText("2月"));
  await untilPicked("Thu Feb 29 2024", "29日");
  fireEvent.click(dom.getByText("2025年"));
  await untilPicked("Fri Feb 28 2025", "28日");
  fireEvent.click(dom.getByText("1日"));
  expect(await untilPicked("Sat Feb 01 2025", "1日")).toBeTruthy();
});
