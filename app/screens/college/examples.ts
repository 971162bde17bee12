/*
 * Gives the college screens sample parameters to open with. A suffix after `@` adds another case
 * for the same screen.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";

/**
 * Loads the full course for screens that take more than an id. Entries call it inside a function,
 * so importing this module sends no request.
 */
const course = async (value: number) => ({ course: (await api.getCourseDetail({ value })).data! });

export const examples: ScreenExamples<"college"> = {
  "college.video.detail": { course: { id: 160001, type: 2, title: "新人必修课" } },
  "college.video.detail@audio": { course: { id: 160005, type: 3 } },
  "college.video.detail@unsectioned": { course: { id: 160007 } },
  "college.plain.detail": { course: { id: 160002 } },
  "college.video.detail.topiclist": async () => ({ data: (await api.getCourseDetail({ value: 160012 })).data!.topicCourses! }),
  "college.video.detail.downlist": () => course(160001),
  "college.topic.detail": { course: { id: 160012 } },
  "college.offline.chapter": () => course(160001),
  "college.offline.select": { course: { id: 160001 } },
  "college.offline.select@topic": { course: { id: 160012 } },
  "college.offline.select@locked": { course: { id: 160014 } },
};
