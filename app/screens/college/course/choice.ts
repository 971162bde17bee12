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

export interface Choice {
  /** The keys of what is on the phone or on its way there. */
  taken: ReadonlySet<string>;
  ticked: ReadonlySet<string>;
}

export type BoxState = "unable" | "checked" | "unchecked";

function isOpen({ key, course, lesson }: Part, { taken }: Choice): boolean {
  return Boolean(course.enableCache && (lesson ? lesson.classUrl : course.videoUrl)) && !taken.has(key);
}

/** The box of one part, of a course, or of everything. */
export function boxOf(parts: readonly Part[], choice: Choice): BoxState {
  const open = parts.filter((part) => isOpen(part, choice));
  if (open.length === 0) return "unable";
  return open.every(({ key }) => choice.ticked.has(key)) ? "checked" : "unchecked";
}

/** After a tap on the box of these parts. */
export function toggled(parts: readonly Part[], choice: Choice): Choice {
  const keys = parts.filter((part) => isOpen(part, choice)).map(({ key }) => key);
  const others = without(choice.ticked, new Set(keys));
  return { ...choice, ticked: new Set(boxOf(parts, choice) === "checked" ? others : [...others, ...keys]) };
}

/** With what the phone holds by now. What was taken is not ticked any more, also once it has been deleted again. */
export const withTaken = ({ ticked }: Choice, taken: ReadonlySet<string>): Choice => ({ taken, ticked: new Set(without(ticked, taken)) });

const without = (keys: ReadonlySet<string>, others: ReadonlySet<string>) => [...keys].filter((key) => !others.has(key));
