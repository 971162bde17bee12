import type { Course } from "@/net/records/Course";
import { lessonsOf, type Lesson } from "./lessons";

/** What is saved on its own: a lesson, or the one file of a course without lessons. */
export interface Part {
  key: string;
  course: Course;
  lesson?: Lesson;
}

/** By which a part and the phone's row of it find each other. */
export const keyOf = (courseId: unknown, lessonId?: unknown) => `${courseId}/${lessonId ?? ""}`;

export function partsOf(course: Course): Part[] {
  if (!Number(course.isMuti)) return [{ key: keyOf(course.id), course }];
  return lessonsOf(course).map((lesson) => ({ key: keyOf(course.id, lesson.id), course, lesson }));
}

export interface DownloadSelection {
  /** The keys of what is on the phone or on its way there. */
  savedKeys: ReadonlySet<string>;
  selectedKeys: ReadonlySet<string>;
}

export type BoxState = "unable" | "checked" | "unchecked";

function isSelectable({ key, course, lesson }: Part, { savedKeys }: DownloadSelection): boolean {
  return Boolean(course.enableCache && (lesson ? lesson.classUrl : course.videoUrl)) && !savedKeys.has(key);
}

/** The box of one part, of a course, or of everything. */
export function checkboxState(parts: readonly Part[], choice: DownloadSelection): BoxState {
  const selectable = parts.filter((part) => isSelectable(part, choice));
  if (selectable.length === 0) return "unable";
  return selectable.every(({ key }) => choice.selectedKeys.has(key)) ? "checked" : "unchecked";
}

/** After a tap on the box of these parts. */
export function toggleParts(parts: readonly Part[], choice: DownloadSelection): DownloadSelection {
  const keys = parts.filter((part) => isSelectable(part, choice)).map(({ key }) => key);
  const others = without(choice.selectedKeys, new Set(keys));
  return { ...choice, selectedKeys: new Set(checkboxState(parts, choice) === "checked" ? others : [...others, ...keys]) };
}

/** With what the phone holds by now. What was taken is not ticked any more, also once it has been deleted again. */
export const withSavedKeys = ({ selectedKeys }: DownloadSelection, savedKeys: ReadonlySet<string>): DownloadSelection => ({
  savedKeys,
  selectedKeys: new Set(without(selectedKeys, savedKeys)),
});

const without = (keys: ReadonlySet<string>, others: ReadonlySet<string>) => [...keys].filter((key) => !others.has(key));
