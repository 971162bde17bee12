import type { ReactNode } from "react";
import { CourseCover } from "./CourseCover";
import styles from "./CourseLine.module.css";

interface Props {
  title?: string;
  picture?: string;
  /** A value of `collegeType`. */
  type?: number | string;
  /** Drawn over the picture. */
  overlay?: ReactNode;
  /** Shown below the title, for example how far the adviser has watched. */
  children: ReactNode;
}

const pictureSize = { width: 1120 / 9, height: 70 };

/** The picture and the texts in a row for a course that the adviser has started or saved. */
export const CourseLine = ({ title, picture, type, overlay, children }: Props) => (
  <>
    <CourseCover uri={picture} type={type} style={pictureSize}>
      {overlay}
    </CourseCover>
    <span className={styles.texts}>
      <span className={styles.title} data-lines={2}>
        {title}
      </span>
      {children}
    </span>
  </>
);
