import { useEffect, useEffectEvent, useState, type CSSProperties, type ReactNode } from "react";
import { onAnotherChance } from "@/common/anotherChance";
import styles from "./RemotePicture.module.css";

interface RemotePictureProps {
  /** Nothing shows until there is one. */
  uri?: string;
  /** The address of one of the app's own pictures, which shows while this one can't be loaded. Without it a grey sign shows. */
  insteadOf?: string;
  alt?: string;
  resizeMode?: CSSProperties["objectFit"];
  className?: string;
  style?: CSSProperties;
}

/** A picture from the network, cut to fill its box. */
export function RemotePicture({ uri, insteadOf, alt = "", resizeMode = "cover", className = "", style }: RemotePictureProps) {
  const [failed, setFailed] = useState<string>();
  if (!uri) return null;
  const pictureAt = (src: string, onError?: () => void) => (
    <img
      // An element that is used again shows its old picture until the new one has loaded.
      key={src}
      className={`${styles.picture} ${className}`}
      src={src}
      alt={alt}
      decoding="async"
      draggable={false}
      style={{ objectFit: resizeMode, ...style }}
      onError={onError}
    />
  );
  if (uri !== failed) return pictureAt(uri, () => setFailed(uri));
  const sign = (
    <span
      className={`${styles.missing} ${className}`}
      style={style}
      {...(alt ? { role: "img", "aria-label": alt } : { "aria-hidden": true })}
    />
  );
  return (
    <MissingPicture uri={uri} onFound={() => setFailed(undefined)}>
      {insteadOf ? pictureAt(insteadOf) : sign}
    </MissingPicture>
  );
}

interface MissingPictureProps {
  uri: string;
  onFound: () => void;
  /** Shows until the picture has loaded. */
  children: ReactNode;
}

/** Tries to load a picture again whenever that may succeed. */
function MissingPicture({ uri, onFound, children }: MissingPictureProps) {
  const fetchAgain = useEffectEvent(() => {
    const picture = new Image();
    picture.addEventListener("load", onFound);
    picture.src = uri;
  });
  useEffect(() => onAnotherChance(() => fetchAgain()), []);
  return children;
}
