import { image } from "@/common/image";
import styles from "./LengthTag.module.css";

interface Props {
  isVideo: boolean;
  /** How long it lasts, as "04:15". */
  length: string;
  className?: string;
}

/** Lies over the picture of a recording. Where, its class says. */
export const LengthTag = ({ isVideo, length, className }: Props) => (
  <span className={`${styles.tag} ${className}`}>
    <img src={isVideo ? image.college.tagVideo : image.college.tagAudio} alt="" />
    {length}
  </span>
);
