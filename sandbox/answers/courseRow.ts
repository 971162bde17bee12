import type { Course } from "@/net/records/Course";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { SeededCourse } from "../seed/courses";
import { pictureOf } from "../seed/pictureOf";

export function courseRow({ id, type, title, summary, author, hasPicture, reads, seconds }: SeededCourse, request: AnswerRequest): Course {
  const pictureUrl = hasPicture ? request.picture(pictureOf("course", title)) : "";
  return { id, type, title, summary, author, pictureUrl, readNum: reads, duration: seconds };
}
