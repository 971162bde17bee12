/*
 * Checks the order of lessons, the choice of the first one to open, and the step to its
 * neighbours, all on one course with an empty third section.
 */
import { expect, it } from "vitest";
import type { CourseClass } from "@/net/records/Course";
import { lessonsOf, lessonToOpen, neighboursOf } from "./lessons";

const lesson = (id: number) => ({ id, className: `第${id}课`, classUrl: `/${id}.mp4` });
const section = (...ids: number[]) => ({ sectionName: "", classes: ids.map(lesson) });
/**
 * The empty section still takes index 2, so lesson 5 has `chapterIndex` 3.
 */
const course = { id: 7, isMuti: 1, sections: [section(1, 2), section(3, 4), section(), section(5)] };
const lessons = lessonsOf(course);
const idOf = (found?: CourseClass) => found?.id;

it("lists the lessons of all sections in order, and none for a course with a single file", () => {
  expect(lessons.map(({ id, courseId, chapterIndex, mediaIndex }) => [id, courseId, chapterIndex, mediaIndex])).toEqual([
    [1, 7, 0, 0],
    [2, 7, 0, 1],
    [3, 7, 1, 0],
    [4, 7, 1, 1],
    [5, 7, 3, 0],
  ]);
  expect(lessonsOf({ ...course, isMuti: 0 })).toEqual([]);
  expect(lessonsOf({ id: 7, isMuti: 1 })).toEqual([]);
});

it("opens the requested lesson, or else the first", () => {
  // Ids match as text or number; 99, undefined and null fall back to lesson 1.
  expect([3, "3", 99, undefined, null].map((wanted) => idOf(lessonToOpen(lessons, wanted)))).toEqual([3, 3, 1, 1, 1]);
  expect(lessonToOpen([], 3)).toBeUndefined();
});

it("continues with the next section, unless that has no lessons", () => {
  // Lessons 4 and 5 are in sections 1 and 3, a distance of 2, so neither leads to the other.
  const around = lessons.map((one) => neighboursOf(one, lessons)).map(({ previous, next }) => [idOf(previous), idOf(next)]);
  expect(around).toEqual([
    [undefined, 2],
    [1, 3],
    [2, 4],
    [3, undefined],
    [undefined, undefined],
  ]);
});
