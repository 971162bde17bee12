/*
 * Turns a stored course into the row that lists, details and the watch history share, working out
 * the duration of a topic from its members.
 */
import type { Course } from "@/net/records/Course";
import type { RequestContext } from "../../platform/RequestContext";
import type { SeededCourse } from "../../seed/courses";
import { pictureOf } from "../../seed/pictureOf";

export function courseRow(course: SeededCourse, request: RequestContext): Course {
  const { id, type, title, summary, author, hasPicture, reads, members } = course;
  const pictureUrl = hasPicture ? request.picture(pictureOf("course", title)) : "";
  const duration = secondsOf(course, request.state.courses);
  return { id, type, title, summary, author, pictureUrl, readNum: reads, duration, topicNums: members.length };
}

/** Returns the duration of a course. A topic takes as long as all of its courses together. */
function secondsOf({ seconds, members }: SeededCourse, courses: SeededCourse[]): number {
  if (members.length === 0) return seconds;
  // Members may be topics themselves, so this recurses, and a topic must not contain itself at any
  // depth. Members of 600 and 300 seconds give 900.
  return courses.filter(({ id }) => members.includes(id)).reduce((sum, member) => sum + secondsOf(member, courses), 0);
}
