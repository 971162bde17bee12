import { enumType, image } from "@/common";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

const icons: Readonly<Record<number, string>> = {
  [GRAPHIC_CONTENT]: image.college.iconImageText,
  [VIDEO_CONTENT]: image.college.iconVideo,
  [AUDIO_CONTENT]: image.college.iconAudio,
  [TOPIC_CONTENT]: image.college.iconSubject,
};

/** Lies on the course's picture. Some replies send the type as text. */
export const courseIcon = (type: unknown): string | undefined => icons[Number(type)];
