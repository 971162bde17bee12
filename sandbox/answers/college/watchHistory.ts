/*
 * Keeps the position at which an adviser stopped in each recording, and lists and deletes those
 * records. All three calls start from the adviser's own records, which keeps advisers apart
 * although they share one array in the state. The order of that array is the order of the answer:
 * a played record is put at the front, and nothing sorts later.
 */
import type { college as calls } from "@/net/calls/college";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import type { RequestContext } from "../../platform/RequestContext";
import { nextId } from "../../seed/nextId";
import type { PlayRecord } from "../../seed/playRecords";
import { answersFor } from "../answersFor";
import { courseRow } from "./courseRow";
import { lessonsIn, publishedCourse } from "./publishedCourse";

/** The recordings that an adviser has started to play. */
export const watchHistory = answersFor<typeof calls>({
  selectPlayRecord: (_sent, request) => request.listPage(ownRecords(request).map((record) => watchedCourse(record, request))),

  /** Keeps one record for each lesson. When a recording ends, the app sends no position, and the stored position stays as it is. */
  addPlayRecord({ courseId, relationId, playSeconds }, request) {
    const { state, adviser } = request;
    const course = publishedCourse(courseId, request);
    // Stays undefined when the call names no lesson or one that isn't in this course. The record
    // then belongs to the course as a whole.
    const lessonId = lessonsIn(course).find(({ id }) => id === Number(relationId))?.id;
    const known = ownRecords(request).find((record) => record.courseId === course.id && record.lessonId === lessonId);
    const id = known?.id ?? nextId(state, "playRecords");
    // Takes the sent position, else the stored one, else 0. The ?? operator lets a sent 0 through,
    // so going back to the start is stored, while null keeps a stored 5000.
    const place = Number(playSeconds ?? known?.place ?? 0);
    const others = state.playRecords.filter((record) => record !== known);
    // The old record was left out of `others`, so this replaces it under the same id and moves it
    // to the front.
    state.playRecords = [{ id, adviserId: adviser.id, courseId: course.id, lessonId, place }, ...others];
  },

  deletePlayRecord({ toDeleteIds = [] }, request) {
    // Ids of other advisers' records match nothing here and are ignored without a refusal.
    const deleted = ownRecords(request).filter(({ id }) => toDeleteIds.map(Number).includes(id));
    request.state.playRecords = request.state.playRecords.filter((record) => !deleted.includes(record));
  },
});

const ownRecords = ({ state, adviser }: RequestContext): PlayRecord[] =>
  state.playRecords.filter(({ adviserId }) => adviserId === adviser.id);

function watchedCourse({ id, courseId, lessonId, place }: PlayRecord, request: RequestContext): WatchedCourse {
  const course = publishedCourse(courseId, request);
  const lessons = lessonsIn(course);
  // This is -1 for a record without a lesson. lessons[-1] is then undefined, so the length comes
  // from the course's own recording, and classSeq becomes 0 and thus undefined.
  const index = lessons.findIndex((lesson) => lesson.id === lessonId);
  const seconds = (lessons[index]?.recording ?? course.recording)?.seconds;
  const { type, title, pictureUrl } = courseRow(course, request);
  // videoTimeSeconds is sent in thousandths of a second: a recording of 90 seconds gives 90000,
  // while `duration` stays 90.
  return {
    id,
    courseId,
    relationId: lessonId,
    // This service sends the type as text.
    fileType: String(type),
    media: type,
    classSeq: index + 1 || undefined,
    playSeconds: place,
    videoTimeSeconds: seconds ? seconds * 1000 : null,
    type,
    title,
    pictureUrl,
    duration: seconds,
  };
}
