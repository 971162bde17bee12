/*
 * Answers the calls of the college: its categories, lists of courses, the detail of one course,
 * likes, visits and plays. Lists are built from the stored courses through `courseRow`, while
 * calls about one course find it through `publishedCourse`, which refuses an unknown id. Likes and
 * visits are written to the stored course itself, so later lists and details show the new figures.
 */
import type { college as calls } from "@/net/calls/college";
import type { CourseCategory } from "@/net/records/Course";
import { refuse } from "../../platform/Refusal";
import type { CourseShelf, SeededCourse } from "../../seed/courses";
import { answersFor } from "../answersFor";
import { courseDetail } from "./courseDetail";
import { courseRow } from "./courseRow";
import { lessonsIn, publishedCourse } from "./publishedCourse";

/** Length of the lists of the most read and the newest courses. */
const TOP_COUNT = 10;

export const college = answersFor<typeof calls>({
  // Wrapped in an arrow function so that the index from map doesn't become the parentId of a
  // shelf.
  selectCategorySchool: (_, { state }) => state.courseShelves.map((shelf) => categoryOf(shelf)),
  getSchoolList({ category, secondaryCategory, isRecommend }, request) {
    // Ids may arrive as text, so they are converted before the comparison. An isRecommend of 0
    // doesn't ask for the courses that aren't recommended; it switches the filter off.
    const courses = request.state.courses.filter(
      ({ shelfId, partId, isRecommended }) =>
        (!category || shelfId === Number(category)) &&
        (!secondaryCategory || partId === Number(secondaryCategory)) &&
        (Number(isRecommend) !== 1 || isRecommended),
    );
    return request.rowsPage(newestFirst(courses).map((course) => courseRow(course, request)));
  },
  getHotCourse: (_, request) =>
    request.state.courses
      .toSorted((one, other) => other.reads - one.reads)
      .slice(0, TOP_COUNT)
      .map((course) => courseRow(course, request)),
  getLatestCourse: (_, request) =>
    newestFirst(request.state.courses)
      .slice(0, TOP_COUNT)
      .map((course) => courseRow(course, request)),

  getCourseDetail: ({ value }, request) => courseDetail(publishedCourse(value, request), request),

  fabulous({ value }, request) {
    // likedBy holds each adviser once, so a second like from the same adviser changes nothing and
    // doesn't take the first one back.
    publishedCourse(value, request).likedBy.add(request.adviser.id);
  },

  addVisitRecord({ courseId }, request) {
    publishedCourse(courseId, request).reads += 1;
  },

  /** Takes the id of a course or a lesson. Plays aren't counted, because no screen shows their number. */
  play({ value }, { state }) {
    const played = Number(value);
    const isKnown = state.courses.some((course) => course.id === played || lessonsIn(course).some(({ id }) => id === played));
    if (!isKnown) refuse("课程已下架");
  },
});

/**
 * Sorts a copy. Sorting in place would reorder the courses in the state, which other answers read
 * by position.
 */
const newestFirst = (courses: SeededCourse[]) => courses.toSorted((one, other) => other.time - one.time);

const categoryOf = ({ id, name, isRecommended, parts }: CourseShelf, parentId?: number): CourseCategory => ({
  id,
  name,
  type: isRecommended ? 0 : 1,
  parentId,
  subCategorys: parts.map((part) => categoryOf(part, id)),
});
