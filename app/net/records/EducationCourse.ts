import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** An investor-education item that the adviser can share: a video, an audio file, or a topic with several items. */
export interface EducationCourse {
  /** The enterprise's id of the course, which other calls name `entCourseId`. */
  id: Id;
  /** The id of the platform's course that it is based on. */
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
  /** The id of the topic that an item belongs to. */
  topicId?: Id;
  topicInfo?: { verticalPicUrl?: string };
  audios?: MediaFile[];
  videos?: MediaFile[];
  favored?: boolean;
  favorCounts?: number;
  /** HTML. */
  content?: string;
  files?: { filename: string; url: string }[];
  /** The items of a topic. */
  entCourseVos?: EducationCourse[];
}

export interface MediaFile {
  fullUrl: string;
}

/** One visit to a shared course. */
export interface EducationVisitRecord {
  /** In seconds. 0 or missing if nothing was played. */
  playDuration?: number;
  createTimeStr?: string;
  visitTime?: DateValue;
  /** The customer's name, if the visitor is a customer. */
  investorName?: string;
  investorWechatName?: string;
  investorWechatAvator?: string;
}

/** The enterprise's settings for sharing its education pages. */
export interface EducationShareConfig {
  sharePosterUrl?: string;
  shareAppletUrl?: string;
  shareDescribe?: string;
}
