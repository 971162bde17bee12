/*
 * Checks the checkbox states and the effect of taps for a course with three lessons and a film
 * with a single file. Each step builds a new selection from an earlier one, so `second` can be
 * used again after `whole` was derived from it.
 */
import { expect, it } from "vitest";
import type { Course } from "@/net/records/Course";
import { checkboxState, type DownloadSelection, keyOf, partsOf, toggleParts, withSavedKeys } from "./downloadSelection";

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
const emptySelection: DownloadSelection = { savedKeys: new Set(), selectedKeys: new Set() };
/**
 * Lists the states in this order: all parts, the course, lessons 11, 12 and 13, the film.
 */
const boxes = (choice: DownloadSelection) =>
  [checkboxState(all, choice), checkboxState(lessons, choice), ...all.map((part) => checkboxState([part], choice))].join(" ");

it("derives every checkbox from the selected and the saved parts", () => {
  const second = toggleParts([lessons[1]!], emptySelection);
  expect(boxes(second)).toBe("unchecked unchecked unchecked checked unchecked unchecked");
  // Lesson 12 is already selected, but the course isn't complete, so the tap adds 11 and 13
  // instead of deselecting 12.
  const whole = toggleParts(lessons, second);
  expect(boxes(whole)).toBe("unchecked checked checked checked checked unchecked");
  expect(boxes(toggleParts(all, whole))).toBe("checked checked checked checked checked checked");
  expect(toggleParts(all, toggleParts(all, whole))).toEqual(emptySelection);

  // The ids may be strings or numbers, since `keyOf` joins them into text: both give `1/12`.
  const savedKeys = new Set([keyOf("1", "12"), keyOf(2, null)]);
  const withSaved = withSavedKeys(second, savedKeys);
  expect(boxes(withSaved)).toBe("unchecked unchecked unchecked unable unchecked unable");
  expect(boxes(toggleParts(all, withSaved))).toBe("checked checked checked unable checked unable");
  // The saved parts have been deleted.
  expect(boxes(withSavedKeys(withSaved, new Set()))).toBe("unchecked unchecked unchecked unchecked unchecked unchecked");
});

it.each([
  ["may not be saved", { ...film, enableCache: false }],
  ["has no lessons", { ...course, sections: undefined }],
  ["has no file", { ...film, videoUrl: "" }],
])("can't download a course that %s", (_what, given) => {
  // Without sections there are no parts at all; the other two cases have one part that isn't
  // selectable.
  const parts = partsOf(given);
  expect(checkboxState(parts, emptySelection)).toBe("unable");
  expect(toggleParts(parts, emptySelection)).toEqual(emptySelection);
});
