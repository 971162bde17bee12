/*
 * Reads courses, topics and short videos for investors, and records the adviser's favours and the
 * products added to a course. The four favour writes share one list of reads, `favourCounts`,
 * while adding a product concerns only `getShortVideoDetail`. A course can be read by the
 * enterprise's id or through the marketing centre, and each way has its own call.
 */
import { returnsList, type NoParams, type Paging, saves, v2 } from "../call";
import type { EducationCourse, EducationShareConfig, EducationVisitRecord } from "../records/EducationCourse";
import type { Id } from "../records/Id";
import type { ShortVideo } from "../records/ShortVideo";

/**
 * `direction` is lower case here, unlike the "DESC" of the bank card query.
 */
interface EducationQuery extends Paging {
  entId: number;
  title?: string;
  field?: string;
  direction?: "desc";
}

/** Refers to a course of the marketing centre, where courses have other ids than in the enterprise. */
interface CenterCourse {
  entId: number;
  /**
   * The centre's id of the course, so it must not be passed to `investorEducationDetail` as `id`.
   */
  courseId: Id;
  topicId?: Id;
}

/**
 * Giving and withdrawing a favour send the same fields; only the choice of call tells them apart.
 */
interface Favour {
  entId: number;
  /** The adviser's `id`. In shared links, `faId` is the `outId`. */
  faId: Id;
  /**
   * Required for topics too, since their calls extend this same record.
   */
  entCourseId: Id;
}

/**
 * Extends `Favour` only to reuse its three ids; `courseAddProduct` records no favour.
 */
interface CourseProduct extends Favour {
  /** A value of `productFirstProperty`. */
  firstProperty: number;
  productNo: Id;
}

/**
 * Covers lists as well as details, so a favour given on a course's page also concerns the lists
 * that contain the course.
 */
const favourCounts = [
  "investorEducationIndex",
  "investorEducationList",
  "investorEducationDetail",
  "investorEducationDetailFromCenter",
] as const;

/** Investor education: courses, topics and short videos that advisers share. */
export const education = {
  investorEducationIndex: returnsList(v2<{ entId: number; limit?: number }, EducationCourse[]>("ieWeb", "ie.app.course.index")),
  investorEducationList: returnsList(v2<EducationQuery, EducationCourse[]>("ieWeb", "ie.app.course.query")),
  investorEducationDetail: v2<{ id: Id; fromMarketing?: boolean }, EducationCourse>("ieWeb", "ie.app.course.detail"),
  investorEducationDetailFromCenter: v2<CenterCourse, EducationCourse>("ieWeb", "ie.marketing.entcourse.detail"),
  investorEducationFavor: saves(v2<Favour>("ieWeb", "ie.app.course.favor"), ...favourCounts),
  investorEducationCancelFavor: saves(v2<Favour>("ieWeb", "ie.app.course.cancelFavor"), ...favourCounts),
  investorEducationTopicFavor: saves(v2<Favour & { fromMarketing?: boolean }>("ieWeb", "ie.app.topic.favor"), ...favourCounts),
  investorEducationTopicCancelFavor: saves(v2<Favour & { fromMarketing?: boolean }>("ieWeb", "ie.app.topic.cancelFavor"), ...favourCounts),
  investorEducationRecord: returnsList(v2<{ entCourseId: Id } & Paging, EducationVisitRecord[]>("ieWeb", "ie.app.course.listvisitrecord")),
  getShortVideos: returnsList(v2<{ entId: number }, ShortVideo[]>("ieWeb", "ie.app.course.svideo")),
  getShortVideoDetail: v2<{ id: Id }, ShortVideo>("ieWeb", "ie.app.course.svideo.detail"),
  courseAddProduct: saves(v2<CourseProduct>("ieWeb", "ie.app.course.product.add"), "getShortVideoDetail"),
  getEducationShareConfig: v2<NoParams, EducationShareConfig>("ieWeb", "ie.app.config.query"),
};
