import { image } from "@/common/image";
import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import styles from "./RoundPicture.module.css";

interface Props {
  uri?: string | null;
  /** The person's name. Leave it out if the name shows beside the picture. */
  alt?: string;
  /** In CSS pixels. */
  size: number;
  /** The width to request from the object storage, in device pixels. */
  pixels?: number;
  /** Shows if the person has no picture or it can't be loaded. */
  blank?: string;
  className?: string;
}

export function RoundPicture({ uri, alt, size, pixels = 80, blank = image.blank.avatar, className = "" }: Props) {
  return (
    <span className={`${styles.round} ${className}`} style={{ width: size, height: size }}>
      <RemotePicture uri={uri ? oss.round(uri, pixels) : blank} fallback={blank} alt={alt} />
    </span>
  );
}
