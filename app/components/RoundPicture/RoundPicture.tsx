import { image } from "@/common/image";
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
      <RemotePicture uri={uri ? cutRound(uri, pixels) : image.blank.avatar} alt={alt} />
    </span>
  );
}

/** Only the object storage reads the request: a picture chosen a moment ago, or an address with a query of its own, stays as it is. */
const cutRound = (uri: string, pixels: number) =>
  /^(https?:)?\/[^?]*$/.test(uri)
    ? `${uri}?x-oss-process=image/resize,m_fill,h_${pixels},w_${pixels}/circle,r_${pixels / 2}/format,jpeg`
    : uri;
