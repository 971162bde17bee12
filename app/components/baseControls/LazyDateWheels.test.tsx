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

it("moves to the last day of a shorter month, but lets the first day be chosen", async () => {
  render(<Wheels />);
  fireEvent.click(dom.getByText("2月"));
  await dom.findByText("Thu Feb 29 2024");
  fireEvent.click(dom.getByText("2025年"));
  await dom.findByText("Fri Feb 28 2025");
  fireEvent.click(dom.getByText("1日"));
  await dom.findByText("Sat Feb 01 2025");
  expect(await dom.findByRole("button", { name: "当前选择的是：1日" })).toBeTruthy();
});
