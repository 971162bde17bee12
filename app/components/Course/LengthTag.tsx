import { image } from "@/common/image";
import styles from "./LengthTag.module.css";

interface Props {
  isVideo: boolean;
  /** The duration, such as "04:15". */
  length: string;
  className?: string;
}

/** Shows the duration of a recording over its picture. `className` sets the position. */
export const LengthTag = ({ isVideo, length, className }: Props) => (
  <span className={`${styles.tag} ${className}`}>
    <img src={isVideo ? image.college.tagVideo : image.college.tagAudio} alt="" />
    {length}
  </span>
);
