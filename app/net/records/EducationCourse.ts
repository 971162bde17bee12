import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** An investor-education item that the adviser shares: a video, an audio or a topic of several. */
export interface EducationCourse {
  /** The enterprise's id of the course; the other calls name it `entCourseId`. */
  id: Id;
  /** The platform's course behind it. */
  courseId?: Id;
  type?: "AUDIO" | "VIDEO" | "TOPIC";
  title?: string;
  summary?: string;
  picUrl?: string;
  verticalPicUrl?: string;
  /** A ready-made share poster. */
  poster?: string;
  shareDefaultPic?: string;
  speakerName?: string;
  speakerAvatar?: string;
  /** In seconds. */
  duration?: number;
  visitCounts?: number;
  publishDate?: DateValue;
  courseUpdateTime?: DateValue;
  /** Of an item: the topic it belongs to. */
  topicId?: Id;
  topicInfo?: { verticalPicUrl?: string };
  audios?: MediaFile[];
  videos?: MediaFile[];
  favored?: boolean;
  favorCounts?: number;
  /** HTML. */
  content?: string;
  files?: { filename: string; url: string }[];
  /** What a topic consists of. */
  entCourseVos?: EducationCourse[];
}

export interface MediaFile {
  fullUrl: string;
}

/** One visit of a shared course. */
export interface EducationVisitRecord {
  /** In seconds; 0 or missing when nothing was played. */
  playDuration?: number;
  createTimeStr?: string;
  visitTime?: DateValue;
  /** The customer's name, when the visitor is one. */
  investorName?: string;
  investorWechatName?: string;
  investorWechatAvator?: string;
}

/** How the enterprise wants its education pages shared. */
export interface EducationShareConfig {
  sharePosterUrl?: string;
  shareAppletUrl?: string;
  shareDescribe?: string;
}
