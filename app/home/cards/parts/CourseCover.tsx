import { courseIcon } from "@/cards/courseIcon";
import { image } from "@/common";
import { Image } from "@/uiKit";
import styles from "./CourseCover.module.css";

/** A course's picture, as wide as its place, with the sign of its kind in the corner. */
export const CourseCover = ({ picture, type }: { picture?: string; type?: unknown }) => (
  <span className={styles.cover}>
    <Image className={styles.picture} source={picture ? { uri: picture } : image.discovery.defaultNews} />
    <Image className={styles.kind} source={courseIcon(type)} />
  </span>
);
