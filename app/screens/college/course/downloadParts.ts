/*
 * Downloads each part as a lesson or as a whole course, and stores the section names without
 * waiting for them.
 */
import { asArray } from "@/common/asArray";
import { downloadCourse, downloadMedia } from "@/storage/downloads/downloadManager";
import { saveSectionNames } from "@/storage/downloads/sectionRows";
import type { Part } from "./downloadSelection";

/** Downloads the parts. Resolves when all downloads have ended, even if some have failed. */
export async function downloadParts(parts: readonly Part[]): Promise<void> {
  // The set holds each course object once, so three lessons of one course save its names once.
  for (const { id, sections } of new Set(parts.map(({ course }) => course)))
    void saveSectionNames(
      id,
      asArray(sections).map(({ sectionName }) => sectionName),
    );
  const save = ({ course, lesson }: Part) =>
    lesson ? downloadMedia({ ...lesson, pictureUrl: course.pictureUrl, type: course.type }, course) : downloadCourse(course);
  await Promise.allSettled(parts.map(save));
}
