/*
 * Builds the full record of one course, starting from the row that the lists show and adding text,
 * documents, lessons, the adviser's like and the courses of a topic. Stored paths become addresses
 * by putting the pages origin in front of them.
 */
import type { Course, TopicCourse } from "@/net/records/Course";
import type { RequestContext } from "../../platform/RequestContext";
import type { SeededCourse } from "../../seed/courses";
import { firstId } from "../../seed/examples";
import { courseRow } from "./courseRow";

export function courseDetail(course: SeededCourse, request: RequestContext): Course {
  const { id, title, text, recording, sections, documents, maySave, likes, likedBy } = course;
  const { pagesOrigin } = request.origins;
  const row = courseRow(course, request);
  // A course without a recording gets an undefined videoUrl and videoName. The number of likes is
  // the stored base plus the advisers who have liked since: 12 and 2 give 14.
  return {
    ...row,
    appPictureUrl: row.pictureUrl,
    content: text,
    pdfs: documents.map(({ name, path }) => ({ fileName: name, fileUrl: pagesOrigin + path })),
    isMuti: sections.length ? 1 : 0,
    sections: sections.map(({ name, lessons }) => ({
      sectionName: name,
      classes: lessons.map((lesson) => ({
        id: lesson.id,
        courseId: id,
        className: lesson.name,
        classUrl: pagesOrigin + lesson.recording.path,
        classDuration: lesson.recording.seconds,
      })),
    })),
    videoUrl: recording && pagesOrigin + recording.path,
    videoName: recording && title,
    enableCache: maySave,
    isFabulous: likedBy.has(request.adviser.id) ? 1 : 0,
    fabulousNum: likes + likedBy.size,
    topicCourses: membersOf(course, request),
  };
}

function membersOf({ members, hasPlainMembers }: SeededCourse, request: RequestContext): TopicCourse[] {
  return members.map((memberId, index) => {
    // Each member id must belong to a course in the state, because the row is built from it
    // without a check.
    const member = request.state.courses.find(({ id }) => id === memberId)!;
    const { id, ...row } = courseRow(member, request);
    // Plain members keep the id of their course. Otherwise an entry is numbered by its position,
    // so the third gets firstId.topicEntry + 2, and the id of the course moves to
    // relationCourseId.
    return hasPlainMembers ? { id, ...row } : { id: firstId.topicEntry + index, relationCourseId: id, ...row };
  });
}
