/*
 * Lists courses, opens and likes them, and records plays and visits. Writes are wrapped in
 * `saves(…)` or `changes(…)` with the names of the reads that they concern, and `play` names none.
 * Adding and deleting play records both lead back to `selectPlayRecord`.
 */
import { changes, type NoParams, type Paging, returnsList, saves, v1, type WithToken } from "../call";
import type { Course, CourseCategory } from "../records/Course";
import type { CoursePlayRecord, CourseVisitRecord, WatchedCourse } from "../records/CourseRecord";
import type { ByValue, Id } from "../records/Id";

/**
 * `isRecommend` is either 1 or left out; the type has no value that asks for courses without a
 * recommendation.
 */
interface CourseQuery extends Paging {
  category?: Id;
  secondaryCategory?: Id;
  isRecommend?: 1;
}

/**
 * `addVisitRecord` reaches furthest: besides the course's own reads it names `index`, whose reply
 * for the older home page has a `courseList`. `deletePlayRecord` takes an array of ids, so one
 * call can remove several records.
 */
export const college = {
  getSchoolList: returnsList(v1<CourseQuery, Course[]>("/common/course/listWithScope.json")),
  getLatestCourse: returnsList(v1<NoParams, Course[]>("/common/course/listLatestWithScope.json")),
  getHotCourse: returnsList(v1<NoParams, Course[]>("/common/course/listHotWithScope.json")),
  /** Not declared with `returnsList(…)`, because a reply without a list must not empty the list on the screen. */
  selectCategorySchool: v1<NoParams, CourseCategory[]>("/common/course/selectShowAppCategorySchool.json"),
  getCourseDetail: v1<ByValue & WithToken, Course>("/common/course/detail.json"),
  /** Likes the course. */
  fabulous: saves(v1<ByValue & WithToken>("/common/course/fabulous.json"), "getCourseDetail"),
  /** Counts a play of the course or lesson. */
  play: changes(v1<ByValue>("/common/course/play.json")),
  addPlayRecord: changes(v1<CoursePlayRecord & WithToken>("/common/course/addPlayRecord.json"), "selectPlayRecord"),
  selectPlayRecord: v1<Paging, { list?: WatchedCourse[] }>("/common/course/selectPlayRecord.json"),
  deletePlayRecord: saves(v1<{ toDeleteIds: Id[] } & WithToken>("/common/course/deletePlayRecord.json"), "selectPlayRecord"),
  addVisitRecord: changes(
    v1<CourseVisitRecord & WithToken>("/common/course/addVisitRecord.json"),
    "selectPlayRecord",
    "getCourseDetail",
    "getSchoolList",
    "index",
  ),
};
