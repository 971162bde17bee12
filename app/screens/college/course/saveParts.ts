/*
 * Starts a download for each part and returns at once, without waiting for any of them.
 */
import { listOf } from "@/common/listOf";
import { downloadCourse, downloadMedia } from "@/storage/downloads/downloadManager";
import { saveSectionNames } from "@/storage/downloads/sectionRows";
import type { Part } from "./choice";

/** Starts the downloads. Their rows tell how far they are. */
export function saveParts(parts: readonly Part[]): void {
  // The set drops repeated course objects, so the names are saved once however many lessons were
  // chosen.
  for (const { id, sections } of new Set(parts.map(({ course }) => course)))
    void saveSectionNames(
      id,
      listOf(sections).map(({ sectionName }) => sectionName),
    );
  for (const { course, lesson } of parts) {
    if (lesson) void downloadMedia({ ...lesson, pictureUrl: course.pictureUrl, type: course.type }, course);
    else void downloadCourse(course);
  }
}
