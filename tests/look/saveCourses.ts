import { api } from "@/net/api";
import { lessonsOf } from "@/screens/college/course/lessons";
import { downloadCourse, downloadMedia, saveMedia, status } from "@/storage/downloads/downloadManager";
import { saveSectionNames } from "@/storage/downloads/sectionRows";
import { example } from "@sandbox/seed/examples";

let saved: Promise<unknown> | undefined;

/** What the screens of saved courses show would otherwise have to be fetched by hand. */
export async function saveCoursesFor(screen: string): Promise<void> {
  if (/^college\.(offline|video\.detail\.downlist)/.test(screen)) await (saved ??= saveCourses());
}

/** A course of one file, and another's first three lessons, of which the third is paused. */
async function saveCourses(): Promise<void> {
  const [film, course] = await Promise.all([detailOf(example.shortCourse), detailOf(example.videoCourse)]);
  const { type, pictureUrl, sections = [] } = course;
  const [first, second, third] = lessonsOf(course).map((lesson) => ({ ...lesson, type, pictureUrl }));
  const names = sections.map(({ sectionName }) => sectionName);
  await saveSectionNames(course.id, names);
  await Promise.all([downloadCourse(film), downloadMedia(first!, course), downloadMedia(second!, course)]);
  const paused = { downloadStatus: status.stop, lastReceived: 150_000, totalSize: 400_000, progress: "0.38" };
  await saveMedia({ ...third!, ...paused });
}

const detailOf = async ({ id }: { id: number }) => (await api.getCourseDetail({ value: id })).data!;
