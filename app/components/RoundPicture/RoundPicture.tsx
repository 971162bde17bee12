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
  className?: string;
}

/** A person's picture, cut round; without one the blank avatar. */
export function RoundPicture({ uri, alt, size, pixels = 80, className = "" }: Props) {
  return (
    <span className={`${styles.round} ${className}`} style={{ width: size, height: size }}>
      <RemotePicture uri={uri ? oss.round(uri, pixels) : image.blank.avatar} alt={alt} />
    </span>
  );
}
