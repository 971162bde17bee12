import { useState, type CSSProperties } from "react";
import styles from "./RemotePicture.module.css";

interface RemotePictureProps {
  /** Nothing shows until there is one. */
  uri?: string;
  alt?: string;
  resizeMode?: CSSProperties["objectFit"];
  className?: string;
  style?: CSSProperties;
}

/** A picture from the network, cut to fill its box. Where it can't be had, a calm grey sign stands for it. */
export function RemotePicture({ uri, alt = "", resizeMode = "cover", className = "", style }: RemotePictureProps) {
  const [failed, setFailed] = useState<string>();
  if (!uri) return null;
  if (uri === failed)
    return (
      <span
        className={`${styles.missing} ${className}`}
        style={style}
        {...(alt ? { role: "img", "aria-label": alt } : { "aria-hidden": true })}
      />
    );
  return (
    <img
      className={`${styles.picture} ${className}`}
      src={uri}
      alt={alt}
      decoding="async"
      draggable={false}
      style={{ objectFit: resizeMode, ...style }}
      onError={() => setFailed(uri)}
    />
  );
}
