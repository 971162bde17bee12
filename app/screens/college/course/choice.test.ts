/*
 * Checks how ticks and taken parts together decide the state of a box. The samples are a course
 * with three lessons and a film with a single file, and `boxes` turns all their boxes into one
 * string for comparison.
 */
import { expect, it } from "vitest";
import type { Course } from "@/net/records/Course";
import { boxOf, type Choice, keyOf, partsOf, toggled, withTaken } from "./choice";

const course: Course = {
  id: 1,
  type: 2,
  title: "新人必修课",
  isMuti: 1,
  enableCache: 1,
  sections: [{ sectionName: "准备", classes: [11, 12, 13].map((id) => ({ id, className: `第${id}课`, classUrl: `/${id}.mp4` })) }],
};
const film: Course = { id: 2, type: 2, title: "一课一讲", enableCache: true, videoUrl: "/film.mp4" };
const lessons = partsOf(course);
const all = [...lessons, ...partsOf(film)];
const nothing: Choice = { taken: new Set(), ticked: new Set() };
/**
 * The order is: everything, the course, lessons 11, 12 and 13, the film.
 */
const boxes = (choice: Choice) => [boxOf(all, choice), boxOf(lessons, choice), ...all.map((part) => boxOf([part], choice))].join(" ");

it("draws every box from what is ticked and what the phone has", () => {
  // Only lesson 12 is ticked, so the boxes above it stay unchecked.
  const second = toggled([lessons[1]!], nothing);
  expect(boxes(second)).toBe("unchecked unchecked unchecked checked unchecked unchecked");
  const whole = toggled(lessons, second);
  expect(boxes(whole)).toBe("unchecked checked checked checked checked unchecked");
  expect(boxes(toggled(all, whole))).toBe("checked checked checked checked checked checked");
  expect(toggled(all, toggled(all, whole))).toEqual(nothing);

  // Keys are strings, so "1" and 1 both give `1/12`, and null gives `2/` like a missing lesson.
  const taken = new Set([keyOf("1", "12"), keyOf(2, null)]);
  const onItsWay = withTaken(second, taken);
  expect(boxes(onItsWay)).toBe("unchecked unchecked unchecked unable unchecked unable");
  // Taken parts don't count for the boxes above: 11 and 13 are enough for "checked".
  expect(boxes(toggled(all, onItsWay))).toBe("checked checked checked unable checked unable");
  // Deleted behind "查看缓存".
  expect(boxes(withTaken(onItsWay, new Set()))).toBe("unchecked unchecked unchecked unchecked unchecked unchecked");
});

it.each([
  ["may not be saved", { ...film, enableCache: false }],
  ["has no lessons", { ...course, sections: undefined }],
  ["has no file", { ...film, videoUrl: "" }],
])("offers nothing of a course that %s", (_what, given) => {
  const parts = partsOf(given);
  expect(boxOf(parts, nothing)).toBe("unable");
  expect(toggled(parts, nothing)).toEqual(nothing);
});
