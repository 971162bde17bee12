import type { Calendar } from "./calendar";
import { type EducationLine, lines, olderLines, partsOfTopics } from "./educationTexts";
import { example, firstId } from "./examples";
import { personName } from "./names";
import { type Random, seededRandom } from "./random";
import { type Recording, recordingOf } from "./recordings";

/** Something that advisers pass on for their customers to learn from. */
export interface EducationItem {
  id: number;
  /** The platform's course behind it. By this the marketing centre and the morning paper name it. */
  courseId: number;
  type: EducationLine[0];
  title: string;
  summary: string;
  /** Empty where nobody is named. */
  speaker: string;
  hasPicture: boolean;
  hasPoster?: boolean;
  /** HTML. */
  introduction?: string;
  /** With the product that each tells about. */
  documents?: Record<string, string>;
  /** What a topic consists of. */
  items: EducationItem[];
  /** Of an item: the topic around it. */
  topicId?: number;
  /** A topic has none of its own. */
  recording?: Recording;
  /** Before the sandbox began to count. */
  earlierVisits: number;
  earlierFavours: number;
  time: number;
  isWithdrawn?: true;
}

/** An adviser has marked an item. */
export interface Favour {
  itemId: number;
  adviserId: number;
}

/** So many ids lie between one topic's parts and the next one's. */
const PARTS = 100;

/** The parts of an item are numbered from 0. */
export const educationPartId = (itemId: number, part: number): number =>
  firstId.educationItem + (itemId - firstId.educationItem + 1) * PARTS + part;

export const platformCourseOf = (itemId: number): number => firstId.platformCourse + itemId - firstId.educationItem;

function itemOf([type, title, summary]: EducationLine, id: number, time: number, random: Random): EducationItem {
  return {
    id,
    courseId: platformCourseOf(id),
    type,
    title,
    summary,
    speaker: personName(id - firstId.educationItem + 400),
    hasPicture: true,
    items: [],
    recording: type === "TOPIC" ? undefined : recordingOf(type, id),
    earlierVisits: random.int(8, 1600),
    earlierFavours: random.int(0, 90),
    time,
  };
}

const documents = { "家庭资产表（空白，可打印）.pdf": "kp20001", "十讲提纲.pdf": "kp20002" };

/** The newest first. */
export function seedEducation(calendar: Calendar): EducationItem[] {
  const random = seededRandom("education");
  return lines.map((line, index) => {
    const days = index * 3;
    const item = itemOf(line, firstId.educationItem + index, calendar.daysAgo(days, 20), random);
    const { id, title, summary, speaker } = item;
    const parts = partsOfTopics[title] ?? [];
    return {
      ...item,
      // The second topic says nothing about itself.
      introduction: index === 4 ? undefined : introductionOf(summary, speaker),
      ...(id === example.educationTopic.id && { documents, hasPoster: true }),
      // One comes out every other day.
      items: parts.map((part, number) => {
        const time = calendar.daysAgo(days + (parts.length - 1 - number) * 2, 20);
        return { ...itemOf(part, educationPartId(id, number), time, random), speaker, topicId: id };
      }),
    };
  });
}

/** Behind the others: some without a picture or a speaker, and one that lists leave out. */
export function seedOlderEducation(calendar: Calendar): EducationItem[] {
  const random = seededRandom("older education");
  return olderLines.map((line, index) => {
    const item = itemOf(line, firstId.educationItem + lines.length + index, calendar.daysAgo(35 + index * 11, 20), random);
    return {
      ...item,
      speaker: index % 7 === 3 ? "" : item.speaker,
      hasPicture: index % 8 !== 5,
      ...(item.id === example.withdrawnEducation.id && { isWithdrawn: true }),
    };
  });
}

const introductionOf = (summary: string, speaker: string) =>
  `<p>${summary}</p><p>主讲人${speaker}，从业十二年，服务过三百多个家庭。</p><h3>适合谁</h3><ul><li>第一次认真打理家里钱的人</li><li>想和家人把钱说清楚的人</li></ul><p>内容仅供学习，不构成投资建议。</p>`;
