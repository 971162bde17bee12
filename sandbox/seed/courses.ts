import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { courseDetails } from "./courseDetails";
import { courseLines } from "./courseLines";
import { firstId } from "./examples";
import { personName } from "./names";
import { seededRandom } from "./random";
import { recordingOf, type Recording } from "./recordings";

const { VIDEO_CONTENT, AUDIO_CONTENT } = enumType.collegeType;

/** A category of the college's courses, or a subcategory. */
export interface CourseShelf {
  id: number;
  name: string;
  /** Whether the shelf shows recommended courses of all other shelves, and has none of its own. */
  isRecommended?: boolean;
  parts: CourseShelf[];
}

/** A course for advisers. Courses for their customers are in `education`. */
export interface SeededCourse {
  id: number;
  /** A value of `collegeType`. */
  type: number;
  title: string;
  summary: string;
  author: string;
  shelfId: number;
  partId?: number;
  isRecommended: boolean;
  hasPicture: boolean;
  /** How often advisers have opened the course. */
  reads: number;
  /** The duration of all recordings, or the time to read an article. A topic takes as long as its courses. */
  seconds: number;
  time: number;
  /** HTML. */
  text: string;
  /** The recording of a course without lessons, if there is one. */
  recording?: Recording;
  sections: CourseSection[];
  /** The ids of the courses in a topic. */
  members: number[];
  hasPlainMembers: boolean;
  documents: { name: string; path: string }[];
  maySave: boolean;
  /** The number of likes in addition to those in `likedBy`. */
  likes: number;
  likedBy: Set<number>;
}

export interface CourseSection {
  name: string;
  lessons: Lesson[];
}

export interface Lesson {
  id: number;
  name: string;
  recording: Recording;
}

const shelfNames: readonly (readonly [name: string, ...parts: string[]])[] = [
  ["推荐"],
  ["新人起步"],
  ["产品学堂", "固定收益", "私募证券", "保险保障", "家族信托与遗产安排", "海外配置"],
  ["客户经营"],
  ["市场解读", "宏观", "行业", "海外市场"],
  ["合规必修"],
  ["名师讲堂"],
];

export function seedCourseShelves(): CourseShelf[] {
  let id = firstId.courseCategory;
  return shelfNames.map(([name, ...parts], index) => ({
    id: id++,
    name,
    isRecommended: index === 0,
    parts: parts.map((part) => ({ id: id++, name: part, parts: [] })),
  }));
}

const CHARACTERS_PER_SECOND = 5;

export function seedCourses(shelves: CourseShelf[], calendar: Calendar): SeededCourse[] {
  const random = seededRandom("courses");
  let lessonId = firstId.lesson;
  const lessonsOf = (type: number, names: readonly string[]) =>
    names.map((name): Lesson => ({ id: lessonId, name, recording: recordingFor(type, lessonId++)! }));
  return courseLines.map(([place, type, title, summary, text], index) => {
    const id = firstId.course + index;
    const shelf = shelves.find(({ name, parts }) => name === place || parts.some((part) => part.name === place))!;
    const isNewest = index === 2;
    // Nobody has taken the newest course yet.
    const reads = isNewest ? 0 : random.int(5, 60);
    const details = courseDetails[title] ?? {};
    const { members = [], hasPlainMembers = false, documents = {}, maySave = true } = details;
    const sections = Object.entries(details.sections ?? {}).map(([name, names]) => ({ name, lessons: lessonsOf(type, names) }));
    const recording = sections.length ? undefined : recordingFor(type, id);
    const played = [recording, ...sections.flatMap(({ lessons }) => lessons.map((lesson) => lesson.recording))];
    return {
      id,
      type,
      title,
      summary,
      author: personName(index + 460),
      shelfId: shelf.id,
      partId: shelf.parts.find(({ name }) => name === place)?.id,
      isRecommended: index % 7 === 0,
      hasPicture: index % 8 !== 7,
      reads,
      seconds: played.reduce((sum, one) => sum + (one?.seconds ?? 0), 0) || Math.ceil(text.length / CHARACTERS_PER_SECOND),
      time: calendar.daysAgoOnWorkday(isNewest ? 0 : random.int(1, 500), isNewest ? 9 : 8, index % 60),
      text,
      recording,
      sections,
      members: members.map((member) => firstId.course + courseLines.findIndex((course) => course[2] === member)),
      hasPlainMembers,
      documents: Object.entries(documents).map(([name, path]) => ({ name, path })),
      maySave,
      likes: Math.floor(reads / 4),
      likedBy: new Set(),
    };
  });
}

function recordingFor(type: number, id: number): Recording | undefined {
  if (type === VIDEO_CONTENT) return recordingOf("VIDEO", id);
  if (type === AUDIO_CONTENT) return recordingOf("AUDIO", id);
  return undefined;
}
