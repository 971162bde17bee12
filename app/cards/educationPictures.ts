import { image } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { ImageProps } from "@/components/Image/Image";
import type { EducationCourse } from "@/net/records/EducationCourse";

const { defaultAudio, defaultVideo, defaultPic } = image.education;

/** The default covers of the courses for customers, by their `type`. */
export const educationPictures = byCode({ AUDIO: defaultAudio, VIDEO: defaultVideo, TOPIC: defaultPic });

/** Returns the portrait cover of a course for customers. */
export const educationCover = ({
  type = "TOPIC",
  verticalPicUrl,
}: Pick<EducationCourse, "type" | "verticalPicUrl">): ImageProps["source"] =>
  verticalPicUrl ? { uri: verticalPicUrl } : (educationPictures[type] ?? defaultPic);
