import { image, status } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import type { Course } from "@/net/records/Course";
import type { DownloadStatus } from "@/storage/downloads/status";

const { cannotCache } = screenPictures.course;
const { normal, selected } = image.college.detail.cache;

interface CourseToCache extends Pick<Course, "isMuti" | "enableCache"> {
  downloadStatus?: DownloadStatus;
  /** From 0 to 1. */
  progress?: number | string;
}

/** Returns the look of the download button. Lessons are downloaded one by one, so a course with lessons shows no progress. */
export function cacheButton({ isMuti, enableCache, downloadStatus, progress = 0 }: CourseToCache): { picture: string; caption: string } {
  const button = isMuti ? { picture: normal, caption: "缓存" } : buttonFor(downloadStatus, Number(progress));
  return enableCache ? button : { ...button, picture: cannotCache };
}

function buttonFor(downloadStatus: DownloadStatus | undefined, progress: number) {
  switch (downloadStatus) {
    case status.start:
    case status.downloading:
      return { picture: image.college.downloading, caption: `缓存中${Math.round(progress * 100)}%` };
    case status.done:
      return { picture: selected, caption: "本地" };
    default:
      return { picture: normal, caption: "缓存" };
  }
}
