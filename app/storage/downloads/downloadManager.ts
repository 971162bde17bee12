import { GlobalNotification } from "@/common/GlobalNotification";
import { files } from "@/native/files/files";
import { type Course, getCachedCourse, getCourseModel, getLocalPath, getMediaModel, type Media, signedInUserId } from "./downloadRecords";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { downloadKey, cancelDownload, runDownload } from "./runDownload";
import { saveCourse, saveMedia, updateCourseFromMedia } from "./saveDownloads";
import { runningStates, status } from "./status";

export { checkConnectionStatus } from "./checkConnectionStatus";
export { getCachedCourse, getCourseModel } from "./downloadRecords";
export { saveCourse, saveMedia, updateCourseFromMedia, updateMediaFromCourse } from "./saveDownloads";
export { status };

/** Starts or resumes the one file of a course without lessons. Nobody waits for it: the rows tell how far it is. */
export async function downloadCourse(course: Course): Promise<void> {
  // The downloads list it by this alone, and the server may leave it out.
  const record = { ...(await getCourseModel(course)), isMuti: 0 };
  if (record.downloadStatus === status.done || !record.videoUrl) return;
  await runDownload({
    key: downloadKey({ userId: record.userId, courseId: record.id }),
    address: String(record.videoUrl),
    record,
    save: saveCourse,
    report: (current) => saveCourse(current, "updateStored"),
  });
}

/** Starts or resumes one media file. With its course, that one gets a row too. */
export async function downloadMedia(media: Media, course?: Course): Promise<void> {
  const onlyFileOf = media.id == null && (await getCachedCourse({ id: media.courseId }));
  if (onlyFileOf) return downloadCourse(onlyFileOf);
  const record = await getMediaModel(media);
  if (course) await saveCourse(await getCourseModel(course));
  if (record.downloadStatus === status.done || !record.classUrl) return;
  await runDownload({
    key: downloadKey(record),
    address: String(record.classUrl),
    record,
    save: saveMedia,
    report: (current) => saveMedia(current, "updateStored"),
  });
}

/** Pauses a download, also one that waits for its first bytes. Settles when it has stopped. */
export async function cancelDownloadMedia({ id, courseId }: Media): Promise<void> {
  const wasOurs = await cancelDownload(downloadKey({ userId: await signedInUserId(), courseId, id }));
  if (!wasOurs) await pauseInterrupted();
}

/** Pauses what still says that it runs though its tab is gone. */
export async function pauseInterrupted(): Promise<void> {
  const tables = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  await Promise.all(tables.map((table) => table.pauseInterrupted()));
}

/** Deletes a media file with its row, and its course's row when no other media is left; else that one counts anew. */
export async function removeMedia({ id, courseId, classUrl, structure }: Media): Promise<void> {
  if (structure === "CHAPTER") return;
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await cancelDownload(downloadKey({ userId, courseId, id }));
  await removeFile(userId, classUrl);
  await media.deleteBy({ id, userId, courseId });
  if ((await media.countBy({ userId, courseId, structure: "MEDIA" })) === 0) await forgetCourse(courseId);
  else await updateCourseFromMedia({ userId, courseId, downloadStatus: status.stop });
  GlobalNotification.updateOfflineCourseListeners("delete");
}

/** Deletes what a course has finished. */
export async function removeCourse(course: Course): Promise<void> {
  await (course.isMuti ? removeFinishedLessons(course) : removeOnlyFile(course));
  GlobalNotification.updateOfflineCourseListeners("delete");
}

async function removeFinishedLessons(course: Course): Promise<void> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const lessons = { userId, courseId: course.id, structure: "MEDIA" };
  const downloading = await media.countBy({ ...lessons, downloadStatus: status.downloading });
  const finished = await media.listAllBy({ criter: { ...lessons, downloadStatus: status.done } });
  for (const { id, courseId, classUrl } of finished.param.content) {
    await removeFile(userId, classUrl);
    await media.deleteBy({ id, userId, courseId });
  }
  // A lesson that finishes later brings its course back to the finished ones, which takes the course's row.
  const unfinished = await media.countBy({ ...lessons, downloadStatus: [...runningStates, status.stop] });
  if (unfinished === 0) await forgetCourse(course.id);
  else await saveCourse({ ...course, downloadStatus: downloading > 0 ? status.downloading : status.stop });
}

async function removeOnlyFile({ id, videoUrl }: Course): Promise<void> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await cancelDownload(downloadKey({ userId, courseId: id }));
  await removeFile(userId, videoUrl);
  await media.deleteBy({ userId, courseId: id });
  await forgetCourse(id);
}

/** Deletes the course's own row and the names of its sections. */
async function forgetCourse(id: Course["id"]): Promise<void> {
  const [media, courses, userId] = await Promise.all([getOrmCourseMedia(), getOrmCourse(), signedInUserId()]);
  await media.deleteBy({ userId, courseId: id, structure: "CHAPTER" });
  await courses.deleteBy({ id, userId });
}

/** The file goes before its row: a full phone has no room to write down that something was deleted. */
async function removeFile(userId: unknown, address: unknown): Promise<void> {
  const path = getLocalPath(userId, address);
  if (!path) return;
  const isAnotherTabs = await files.isBeingWritten(path);
  const removal = files.remove(path);
  if (!isAnotherTabs) await removal;
}
