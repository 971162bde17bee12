import { image } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { ImageProps } from "@/components/Image/Image";
import type { EducationCourse } from "@/net/records/EducationCourse";

const { defaultAudio, defaultVideo, defaultPic } = image.education;

/** In the place of a cover that an education item lacks, by its `type`. */
export const educationPictures = byCode({ AUDIO: defaultAudio, VIDEO: defaultVideo, TOPIC: defaultPic });

/** The upright cover of an education item. */
export const educationCover = ({
  type = "TOPIC",
  verticalPicUrl,
}: Pick<EducationCourse, "type" | "verticalPicUrl">): ImageProps["source"] =>
  verticalPicUrl ? { uri: verticalPicUrl } : (educationPictures[type] ?? defaultPic);
