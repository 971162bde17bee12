import { image } from "@/common/image";
import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import styles from "./RoundPicture.module.css";

interface Props {
  /** The address of somebody's picture. */
  uri?: string | null;
  /** Who it is. Left out where the name stands beside it. */
  alt?: string;
  /** In layout units. */
  size: number;
  /** The width that the object storage gives the picture, in device pixels. */
  pixels?: number;
  /** Shows for somebody without a picture, or if it can't be loaded. */
  blank?: string;
  className?: string;
}

/** A person's picture, cut round. */
export function RoundPicture({ uri, alt, size, pixels = 80, blank = image.blank.avatar, className = "" }: Props) {
  return (
    <span className={`${styles.round} ${className}`} style={{ width: size, height: size }}>
      <RemotePicture uri={uri ? oss.round(uri, pixels) : blank} fallback={blank} alt={alt} />
    </span>
  );
}
