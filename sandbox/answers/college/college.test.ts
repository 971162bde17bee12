// @vitest-environment node
import { expect, it } from "vitest";
import type { Course } from "@/net/records/Course";
import { mediaAt } from "../../media/mediaAt";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { college } from "./college";

/**
 * The tests share this request and its state. The test of likes and visits changes that state, so
 * it compares with figures read just before, not with fixed numbers.
 */
const request = requestBy();
const detailOf = (id: number) => college.getCourseDetail!({ value: id }, request) as Course;
const lessonsOf = ({ sections = [] }: Course) => sections.flatMap(({ classes = [] }) => classes);

it("serves every recording and document of a course, each recording at its own address", () => {
  const details = request.state.courses.map(({ id }) => detailOf(id));
  // A course without a recording of its own contributes an empty array, which flat removes: [[],
  // "a"] becomes ["a"]. Lessons add their addresses in the same list, so a clash between a course
  // and a lesson is found too.
  const played = details.flatMap((course) => [course.videoUrl ?? [], ...lessonsOf(course).map(({ classUrl }) => classUrl)].flat());
  const documents = details.flatMap(({ pdfs = [] }) => pdfs.map(({ fileUrl }) => fileUrl));
  expect(new Set(played).size).toBe(played.length);
  // Collects the addresses that lead to no media and compares them with an empty list, so a
  // failure shows which ones are broken.
  expect([...played, ...documents].filter((url) => !mediaAt(request.platform, new URL(url).pathname))).toEqual([]);
});

it("has the courses of the examples", () => {
  const { videoCourse, audioCourse, shortCourse, topicCourse, lockedCourse, articleCourse } = example;
  for (const { id, type, title } of [videoCourse, audioCourse, shortCourse, topicCourse, lockedCourse, articleCourse]) {
    expect(detailOf(id)).toMatchObject({ type, title });
  }
  for (const { id, lessons } of [videoCourse, audioCourse]) expect(lessonsOf(detailOf(id)).map((lesson) => lesson.id)).toEqual(lessons);
  expect(detailOf(lockedCourse.id).enableCache).toBe(false);
  // The entries of this topic have ids of their own, so the courses behind them are reached
  // through relationCourseId.
  const kinds = detailOf(topicCourse.id).topicCourses!.map(({ relationCourseId }) => detailOf(relationCourseId!).type);
  expect(kinds.toSorted()).toEqual([1, 2, 2, 3, 3, 4]);
});

it("counts a like once for each adviser, and every visit", () => {
  const { id } = example.topicCourse;
  const { fabulousNum, readNum } = detailOf(id);
  const colleague = requestBy(example.colleague.id, request.platform);
  // The same adviser acts twice and a colleague once, on one platform. The likes therefore rise by
  // 2 and the visits by 3.
  for (const each of [request, request, colleague]) {
    college.fabulous!({ value: id }, each);
    college.addVisitRecord!({ courseId: id }, each);
  }
  expect(detailOf(id)).toMatchObject({ isFabulous: 1, fabulousNum: fabulousNum! + 2, readNum: readNum! + 3 });
});
