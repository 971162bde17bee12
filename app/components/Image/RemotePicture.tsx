import { type CSSProperties, type ImgHTMLAttributes, type ReactNode, type RefCallback, useEffect, useEffectEvent, useState } from "react";
import { onRetryAll } from "@/common/retryAll";
import { useIsNear } from "./useIsNear";
import styles from "./RemotePicture.module.css";

interface RemotePictureProps {
  /** If missing, nothing shows. */
  uri?: string;
  /** The address of one of the app's own pictures, shown if `uri` can't be loaded. Defaults to a grey icon. */
  fallback?: string;
  alt?: string;
  resizeMode?: CSSProperties["objectFit"];
  className?: string;
  style?: CSSProperties;
}

/** A picture from the network, cropped to fill its box. Loads when it comes near the visible area. */
export function RemotePicture({ uri, fallback, alt = "", resizeMode = "cover", className = "", style }: RemotePictureProps) {
  const [failed, setFailed] = useState<string>();
  const { isNear, observe } = useIsNear();
  if (!uri) return null;
  const renderPlaceholder = (look: string | undefined, ref?: RefCallback<Element>) => (
    <span
      ref={ref}
      className={`${look} ${className}`}
      style={style}
      {...(alt ? { role: "img", "aria-label": alt } : { "aria-hidden": true })}
    />
  );
  if (!isNear) return renderPlaceholder(styles.picture, observe);
  const renderPicture = (src: string, attributes: PictureAttributes) => (
    <img
      // Creates a new element for a new source. The old element would show the old picture until the new one has loaded.
      key={src}
      className={`${styles.picture} ${className}`}
      src={src}
      alt={alt}
      decoding="async"
      draggable={false}
      style={{ objectFit: resizeMode, ...style }}
      {...attributes}
    />
  );
  if (uri !== failed) return renderPicture(uri, { onError: () => setFailed(uri) });
  return (
    <MissingPicture uri={uri} onFound={() => setFailed(undefined)}>
      {fallback ? renderPicture(fallback, { "data-original-src": uri }) : renderPlaceholder(styles.missing)}
    </MissingPicture>
  );
}

interface PictureAttributes extends ImgHTMLAttributes<HTMLImageElement> {
  /** Set on a fallback: the address of the missing picture. It is tried once more when the view is saved or shared as a picture. */
  "data-original-src"?: string;
}

interface MissingPictureProps {
  uri: string;
  onFound: () => void;
  /** Shows until the picture has loaded. */
  children: ReactNode;
}

/** Tries to load a missing picture again when the network is back or the adviser retries something. */
function MissingPicture({ uri, onFound, children }: MissingPictureProps) {
  const fetchAgain = useEffectEvent(() => {
    const picture = new Image();
    picture.addEventListener("load", onFound);
    picture.src = uri;
  });
  useEffect(() => onRetryAll(() => fetchAgain()), []);
  return children;
}
