import { GlobalNotification } from "@/common/GlobalNotification";
import { files } from "@/native/files/files";
import { type Course, getCachedCourse, getCourseModel, getLocalPath, getMediaModel, type Media, signedInUserId } from "./downloadRecords";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { downloadKey, cancelDownload, runDownload } from "./runDownload";
import { saveCourse, saveMedia, updateCourseFromMedia } from "./saveDownloads";
import { status } from "./status";

export { checkConnectionStatus } from "./checkConnectionStatus";
export { getCachedCourse, getCourseModel } from "./downloadRecords";
export { saveCourse, saveMedia, updateCourseFromMedia, updateMediaFromCourse } from "./saveDownloads";
export { status };

/** Starts or resumes the download of a course that has only one file. The progress is stored in its row. */
export async function downloadCourse(course: Course): Promise<void> {
  // The list of downloads needs `isMuti`, which the server may leave out.
  const record = { ...(await getCourseModel(course)), isMuti: 0 };
  if (record.downloadStatus === status.done || !record.videoUrl) return;
  await runDownload({
    key: downloadKey({ userId: record.userId, courseId: record.id }),
    address: String(record.videoUrl),
    record,
    saveRow: saveCourse,
    updateRow: (current) => saveCourse(current, "updateStored"),
  });
}

/** Starts or resumes the download of a media file. If `course` is given, it is stored, too. */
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
    saveRow: saveMedia,
    updateRow: (current) => saveMedia(current, "updateStored"),
  });
}

/** Pauses a download, and resolves when it has stopped. */
export async function cancelDownloadMedia({ id, courseId }: Media): Promise<void> {
  const wasRunning = await cancelDownload(downloadKey({ userId: await signedInUserId(), courseId, id }));
  if (!wasRunning) await pauseInterrupted();
}

/** Pauses downloads that are marked as running, but whose tab has been closed. */
export async function pauseInterrupted(): Promise<void> {
  const tables = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  await Promise.all(tables.map((table) => table.pauseInterrupted()));
}

/** Deletes a media file and its row. Then updates the course's row, or deletes it if this was its last file. */
export async function removeMedia({ id, courseId, classUrl, structure }: Media): Promise<void> {
  if (structure === "CHAPTER") return;
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await cancelDownload(downloadKey({ userId, courseId, id }));
  await removeFile(userId, classUrl);
  await media.deleteBy({ id, userId, courseId });
  await updateOrDeleteCourse({ userId, courseId, downloadStatus: status.stop });
  GlobalNotification.updateOfflineCourseListeners("delete");
}

/** Deletes the downloaded lessons of a course, or its only file. */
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
  // Keeps the course's row while a lesson is unfinished. When that lesson finishes, the course is listed as downloaded again.
  await updateOrDeleteCourse({ userId, courseId: course.id, downloadStatus: downloading > 0 ? status.downloading : status.stop });
}

/** Updates the course's row after files have been deleted, or deletes it if none is left. */
async function updateOrDeleteCourse(deleted: Media): Promise<void> {
  const { userId, courseId } = deleted;
  const { success, param } = await (await getOrmCourseMedia()).listAllBy({ criter: { userId, courseId, structure: "MEDIA" } });
  // If the query fails, the row stays. Without it, the other files would never be listed again, and so never deleted.
  if (success && param.totalElements === 0) await deleteCourseRows(courseId);
  else await updateCourseFromMedia(deleted);
}

async function removeOnlyFile({ id, videoUrl }: Course): Promise<void> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await cancelDownload(downloadKey({ userId, courseId: id }));
  await removeFile(userId, videoUrl);
  await media.deleteBy({ userId, courseId: id });
  await deleteCourseRows(id);
}

/** Deletes the course's own row and the names of its sections. */
async function deleteCourseRows(id: Course["id"]): Promise<void> {
  const [media, courses, userId] = await Promise.all([getOrmCourseMedia(), getOrmCourse(), signedInUserId()]);
  await media.deleteBy({ userId, courseId: id, structure: "CHAPTER" });
  await courses.deleteBy({ id, userId });
}

/**
 * Deletes a file. Call it before deleting the row: if the phone's storage is full, the row can only be deleted once the file
 * has made room. If another tab is still writing the file, doesn't wait until that download ends and the file is deleted.
 */
async function removeFile(userId: unknown, address: unknown): Promise<void> {
  const path = getLocalPath(userId, address);
  if (!path) return;
  const isOtherTabWriting = await files.isBeingWritten(path);
  const removal = files.remove(path);
  if (!isOtherTabWriting) await removal;
}
