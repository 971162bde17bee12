import { image } from "@/common";
import { CoursePicture } from "@/components/Course/CoursePicture";
import { Image } from "@/uiKit";
import styles from "./CourseCover.module.css";

/** A course's picture in full width, with an icon for its type in the corner. */
export const CourseCover = ({ picture, type }: { picture?: string; type?: number | string }) => (
  <CoursePicture type={type} style={{ aspectRatio: "16 / 9" }}>
    <Image className={styles.picture} source={picture ? { uri: picture } : image.discovery.defaultNews} />
  </CoursePicture>
);
