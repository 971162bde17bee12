import { useEffect, useEffectEvent, useState, type CSSProperties } from "react";
import { onAnotherChance } from "@/common/anotherChance";
import styles from "./RemotePicture.module.css";

interface RemotePictureProps {
  /** Nothing shows until there is one. */
  uri?: string;
  alt?: string;
  resizeMode?: CSSProperties["objectFit"];
  className?: string;
  style?: CSSProperties;
}

/** A picture from the network, cut to fill its box. Until it can be had, a calm grey sign stands for it. */
export function RemotePicture({ uri, alt = "", resizeMode = "cover", className = "", style }: RemotePictureProps) {
  const [failed, setFailed] = useState<string>();
  if (!uri) return null;
  if (uri === failed)
    return <MissingPicture uri={uri} alt={alt} className={className} style={style} onFound={() => setFailed(undefined)} />;
  return (
    <img
      // An element that is used again shows its old picture until the new one has loaded.
      key={uri}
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

interface MissingPictureProps extends Pick<RemotePictureProps, "className" | "style"> {
  uri: string;
  alt: string;
  onFound: () => void;
}

/** Stays while the picture is asked for again. */
function MissingPicture({ uri, alt, className, style, onFound }: MissingPictureProps) {
  const fetchAgain = useEffectEvent(() => {
    const picture = new Image();
    picture.addEventListener("load", onFound);
    picture.src = uri;
  });
  useEffect(() => onAnotherChance(() => fetchAgain()), []);
  return (
    <span
      className={`${styles.missing} ${className}`}
      style={style}
      {...(alt ? { role: "img", "aria-label": alt } : { "aria-hidden": true })}
    />
  );
}
