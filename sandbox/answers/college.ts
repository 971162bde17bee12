/*
 * Answers the calls of the college from the courses and shelves in the state. Each list of courses
 * takes the same path: filter or sort the stored courses, cut the list where it has a limit, and
 * turn what remains into rows with `courseRow`. Nothing here writes to the state.
 */
import type { college as calls } from "@/net/calls/college";
import type { Course, CourseCategory } from "@/net/records/Course";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { CourseShelf, SeededCourse } from "../seed/courses";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";

/** How many the college puts forward as the most read and as the newest. */
const BEST = 10;

export const college = answersFor<typeof calls>({
  // The arrow function matters: passed straight to map, `categoryOf` would take the index as its
  // parentId, and the second shelf would get parent 1.
  selectCategorySchool: (_, { state }) => state.courseShelves.map((shelf) => categoryOf(shelf)),
  getSchoolList({ category, secondaryCategory, isRecommend }, request) {
    const courses = request.state.courses.filter(
      ({ shelfId, partId, isRecommended }) =>
        (!category || shelfId === Number(category)) &&
        (!secondaryCategory || partId === Number(secondaryCategory)) &&
        (Number(isRecommend) !== 1 || isRecommended),
    );
    return request.rows(newestFirst(courses).map((course) => courseRow(course, request)));
  },
  // toSorted returns a new array, so the order of the courses in the state stays as it is.
  getHotCourse: (_, request) =>
    request.state.courses
      .toSorted((one, other) => other.reads - one.reads)
      .slice(0, BEST)
      .map((course) => courseRow(course, request)),
  getLatestCourse: (_, request) =>
    newestFirst(request.state.courses)
      .slice(0, BEST)
      .map((course) => courseRow(course, request)),
});

const newestFirst = (courses: SeededCourse[]) => courses.toSorted((one, other) => other.time - one.time);

/**
 * Calls itself for the parts of a shelf and hands down the shelf's id. A shelf has an undefined
 * parentId, and a part of shelf 3 has parentId 3.
 */
const categoryOf = ({ id, name, isRecommended, parts }: CourseShelf, parentId?: number): CourseCategory => ({
  id,
  name,
  type: isRecommended ? 0 : 1,
  parentId,
  subCategorys: parts.map((part) => categoryOf(part, id)),
});

export function courseRow({ id, type, title, summary, author, hasPicture, reads, seconds }: SeededCourse, request: AnswerRequest): Course {
  const pictureUrl = hasPicture ? request.picture(pictureOf("course", title)) : "";
  return { id, type, title, summary, author, pictureUrl, readNum: reads, duration: seconds };
}
