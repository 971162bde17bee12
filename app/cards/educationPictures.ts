import { image } from "@/common";

const { defaultAudio, defaultVideo, defaultPic } = image.education;

/** In the place of a cover that an education item lacks, by its `type`. */
export const educationPictures = { AUDIO: defaultAudio, VIDEO: defaultVideo, TOPIC: defaultPic };
