import { memo, useRef, type CSSProperties } from "react";
import { oss } from "@/common";
import { RemotePicture } from "./RemotePicture";
import { useLaidOutSize } from "./useLaidOutSize";
import styles from "./Image.module.css";

interface RemoteSource {
  uri?: string;
  /** Parameters of the object storage: how the picture fits into its size, its format, and the radius of its corners. */
  mode?: string;
  format?: string;
  rounded_corners?: number;
}

export interface ImageProps {
  type?: "basic";
  /** The address of one of the app's own pictures, or a picture of the object storage. */
  source?: string | RemoteSource;
  /** The address of one of the app's own pictures, shown if a remote picture can't be loaded. */
  fallback?: string;
  alt?: string;
  className?: string;
  style?: CSSProperties;
}

/** Shows a picture. Remote ones are loaded in the size in which they show. */
export const Image = memo(function Image({ type = "basic", source, fallback, alt = "", className, style }: ImageProps) {
  if (type !== "basic" || !source) return null;
  if (typeof source === "string") return <img src={source} alt={alt} draggable={false} className={className} style={style} />;
  return <ResizedPicture source={source} fallback={fallback} alt={alt} className={className} style={style} />;
});

function ResizedPicture({ source, fallback, alt, className = "", style }: Omit<ImageProps, "source"> & { source: RemoteSource }) {
  const box = useRef<HTMLSpanElement>(null);
  const size = useLaidOutSize(box);
  return (
    <span ref={box} className={`${styles.box} ${className}`} style={style}>
      <RemotePicture uri={size && addressFor(source, size)} fallback={fallback} alt={alt} />
    </span>
  );
}

const addressFor = ({ uri, mode, format, rounded_corners }: RemoteSource, { width, height }: { width: number; height: number }) =>
  uri && oss.resize({ uri, w: width, h: height, m: mode, f: format, r: rounded_corners });
