import type { Course } from "@/net/records/Course";
import { lessonsOf, type Lesson } from "./lessons";

/** A part of a course that can be downloaded: a lesson, or the only file of a course without lessons. */
export interface Part {
  key: string;
  course: Course;
  lesson?: Lesson;
}

/** Returns the key that a part and its row in the phone's database have in common. */
export const keyOf = (courseId: unknown, lessonId?: unknown) => `${courseId}/${lessonId ?? ""}`;

export function partsOf(course: Course): Part[] {
  if (!Number(course.isMuti)) return [{ key: keyOf(course.id), course }];
  return lessonsOf(course).map((lesson) => ({ key: keyOf(course.id, lesson.id), course, lesson }));
}

export interface DownloadSelection {
  /** The keys of the parts that are saved or being downloaded. */
  savedKeys: ReadonlySet<string>;
  selectedKeys: ReadonlySet<string>;
}

export type BoxState = "unable" | "checked" | "unchecked";

function isSelectable({ key, course, lesson }: Part, { savedKeys }: DownloadSelection): boolean {
  return Boolean(course.enableCache && (lesson ? lesson.classUrl : course.videoUrl)) && !savedKeys.has(key);
}

/** Returns the state of a checkbox that selects all these parts. */
export function checkboxState(parts: readonly Part[], choice: DownloadSelection): BoxState {
  const selectable = parts.filter((part) => isSelectable(part, choice));
  if (selectable.length === 0) return "unable";
  return selectable.every(({ key }) => choice.selectedKeys.has(key)) ? "checked" : "unchecked";
}

/** Returns the selection after a tap on the checkbox that selects all these parts. */
export function toggleParts(parts: readonly Part[], choice: DownloadSelection): DownloadSelection {
  const keys = parts.filter((part) => isSelectable(part, choice)).map(({ key }) => key);
  const others = without(choice.selectedKeys, new Set(keys));
  return { ...choice, selectedKeys: new Set(checkboxState(parts, choice) === "checked" ? others : [...others, ...keys]) };
}

/** Replaces the saved keys, and deselects the saved parts. These stay deselected even if their downloads are deleted later. */
export const withSavedKeys = ({ selectedKeys }: DownloadSelection, savedKeys: ReadonlySet<string>): DownloadSelection => ({
  savedKeys,
  selectedKeys: new Set(without(selectedKeys, savedKeys)),
});

const without = (keys: ReadonlySet<string>, others: ReadonlySet<string>) => [...keys].filter((key) => !others.has(key));
