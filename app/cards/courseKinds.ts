import { enumType, image } from "@/common";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

interface CourseKind {
  /** Lies on the course's picture. */
  icon: string;
  /** Opens a course that is handed over as `course`. */
  link: string;
}

const kinds: Readonly<Record<number, CourseKind>> = {
  [GRAPHIC_CONTENT]: { icon: image.college.iconImageText, link: "action://course/plain/detail" },
  [VIDEO_CONTENT]: { icon: image.college.iconVideo, link: "action://course/media/detail" },
  [AUDIO_CONTENT]: { icon: image.college.iconAudio, link: "action://course/media/detail" },
  [TOPIC_CONTENT]: { icon: image.college.iconSubject, link: "action://course/topic/detail" },
};

/** By the course's `type`, which some replies send as text. */
export const courseKindOf = (type: unknown): CourseKind | undefined => kinds[Number(type)];
