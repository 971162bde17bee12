import type { ReactNode } from "react";
import { CoursePicture } from "./CoursePicture";
import styles from "./CourseLine.module.css";

interface Props {
  title?: string;
  /** The address of its picture. */
  picture?: string;
  /** The course's kind, a value of `collegeType`. */
  type?: number | string;
  /** Lies over the picture. */
  over?: ReactNode;
  /** How the adviser stands with it. */
  children: ReactNode;
}

const pictureSize = { width: 1120 / 9, height: 70 };

/** What a row says of a course that the adviser has begun or saved. */
export const CourseLine = ({ title, picture, type, over, children }: Props) => (
  <>
    <CoursePicture uri={picture} type={type} style={pictureSize}>
      {over}
    </CoursePicture>
    <span className={styles.texts}>
      <span className={styles.title} data-lines={2}>
        {title}
      </span>
      {children}
    </span>
  </>
);
