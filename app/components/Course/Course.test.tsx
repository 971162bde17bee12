/*
 * These tests cover the three layouts of `Course` through what a user gets: the text, the
 * placeholder picture and the reaction to presses. The text cases compare the complete text of a
 * course, so an extra or missing part fails as well as a wrong one.
 */
import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import type { ComponentProps } from "react";
import { expect, it, vi } from "vitest";
import { image } from "@/common/image";
import { Course } from "./Course";

type Props = ComponentProps<typeof Course>;

/**
 * Removes the previous course first. `textContent` joins the parts without separators and ignores
 * the `alt` of icons, so the expected texts run together.
 */
const renderText = (props: Props) => {
  cleanup();
  return render(<Course {...props} />).container.textContent;
};

// The spaces in the expected positions come from the row itself. Minutes go on past 60, so
// 3,723,000 ms is 62:03. A position of null counts as 0, and a duration of 0 shows no length.
it.each<[what: string, props: Props, text: string]>([
  ["the number of courses in a topic", { data: { title: "成长营", type: 4, topicNums: 6, readNum: 9 } }, "总共6门课程成长营9人已学习"],
  ["likes with showLikeNumber", { showLikeNumber: true, data: { title: "信托", readNum: 9, likeNum: 5 } }, "信托59人已学习"],
  ["no likes without showLikeNumber", { data: { title: "信托", readNum: 9, likeNum: 5 } }, "信托9人已学习"],
  ["the position in a course", { type: "horizontal", data: { title: "宏观", playSeconds: "83000", duration: 0 } }, "宏观已看至 01:23 "],
  [
    "lesson and position, beyond an hour",
    { type: "horizontal", data: { title: "宏观", playSeconds: 3_723_000, classSeq: 3 } },
    "宏观已看至 课时3  62:03 ",
  ],
  [
    "a course that was never played",
    { type: "horizontal", data: { title: "宏观", playSeconds: null, duration: 90 } },
    "01:30宏观已看至 00:00 ",
  ],
  [
    "the speaker of a video",
    { type: "topic", data: { title: "净值", summary: "五个问题", author: "沈嘉宁", type: 2 } },
    "净值五个问题主讲人: 沈嘉宁",
  ],
  ["the author of an article", { type: "topic", data: { title: "净值", author: "沈嘉宁", type: 1 } }, "净值作者: 沈嘉宁"],
  ["no name if there is none", { type: "topic", data: { title: "净值" } }, "净值"],
])("shows %s", (_what, props, text) => expect(renderText(props)).toBe(text));

it.each(["simple", "horizontal", "topic"] as const)("shows a placeholder for a missing cover in the layout %s", (type) => {
  const { container } = render(<Course type={type} data={{ title: "宏观" }} />);
  expect(container.querySelector("img")?.getAttribute("src")).toBe(image.discovery.defaultNews);
});

// The row gets both handlers in both modes, so the test shows that `edit` alone picks the one to
// call.
it("selects a row of the history in edit mode, and opens it otherwise", () => {
  const [onPress, onCheck] = [vi.fn<() => void>(), vi.fn<() => void>()];
  const row = (edit: boolean) => (
    <Course type="horizontal" data={{ title: "宏观" }} edit={edit} enableCheckBox={edit} checked onPress={onPress} onCheck={onCheck} />
  );
  render(row(true));
  fireEvent.click(dom.getByRole("checkbox", { name: /宏观/, checked: true }));
  // The second press follows at once and must count too, which is why edit mode sets the debounce
  // to 0.
  fireEvent.click(dom.getByRole("checkbox"));
  // No call of `onPress`, and two of `onCheck`, each without arguments.
  expect([onPress, onCheck].map(({ mock }) => mock.calls)).toEqual([[], [[], []]]);
  cleanup();
  render(row(false));
  fireEvent.click(dom.getByRole("button"));
  expect(onPress.mock.calls).toEqual([[]]);
});
