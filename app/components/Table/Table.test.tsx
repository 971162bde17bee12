/*
 * Checks what a table draws for basic and custom rows, and which arguments a press reports. The
 * first test uses a flat list, the second one sections with a heading or a space above them.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Table, type TableRow } from "./Table";

const customers: TableRow = { cellType: "basic", title: "我的客户", subTitle: "45位" };
const custom: TableRow = { cellType: "custom", title: "退出登录" };
/**
 * Writes the section and the index into the text, so that the test sees which ones `renderItem`
 * received.
 */
const draw = ({ title }: TableRow, index: number, section: number) => <p>{`${title} ${section}-${index}`}</p>;
const texts = (container: HTMLElement) => [...container.querySelectorAll("p, button")].map(({ textContent }) => textContent);

it("renders the cell of a basic row and the caller's content", () => {
  const itemClick = vi.fn<(row: TableRow, index: number, section: number) => void>();
  const { container } = render(<Table data={[custom, customers]} renderItem={draw} itemClick={itemClick} />);
  // The basic row appears twice: first its cell, then what `renderItem` returned for it. A flat
  // list counts as section 0.
  expect(texts(container)).toEqual(["退出登录 0-0", "我的客户45位", "我的客户 0-1"]);
  fireEvent.click(dom.getByRole("button"));
  expect(itemClick).toHaveBeenCalledExactlyOnceWith(customers, 1, 0);
});

it("shows a head or a space above each section", () => {
  const itemClick = vi.fn<(row: TableRow, index: number, section: number) => void>();
  const { container } = render(
    <Table
      type="section"
      data={[[customers], [custom, customers]]}
      renderItem={() => null}
      itemClick={itemClick}
      renderSectionView={(section) => section === 0 && <h3>业务</h3>}
      renderSectionHeight={() => 40}
    />,
  );
  // The custom row leaves no element, because `renderItem` returns null here. The `DIV` is the
  // space above section 1, which has no heading.
  expect([...container.children].map(({ tagName }) => tagName)).toEqual(["H3", "BUTTON", "DIV", "BUTTON"]);
  expect(container.querySelector("div")?.style.height).toBe("40px");
  fireEvent.click(dom.getAllByRole("button")[1]!);
  // The custom row still takes index 0, so the pressed row is number 1 in section 1. The same
  // object is also in section 0, so only the numbers show which one was pressed.
  expect(itemClick).toHaveBeenCalledExactlyOnceWith(customers, 1, 1);
});
