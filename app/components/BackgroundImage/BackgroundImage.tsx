import type { ComponentProps, CSSProperties } from "react";
import { RemotePicture } from "../Image/RemotePicture";
import styles from "./BackgroundImage.module.css";

const fits = { cover: "cover", contain: "contain", stretch: "fill", center: "scale-down" } as const;

interface BackgroundImageProps extends ComponentProps<"div"> {
  /** The address of one of the app's own pictures, or a remote picture. */
  source?: string | { uri?: string };
  resizeMode?: keyof typeof fits;
  /** Style of the picture itself, for example rounded corners. */
  imageStyle?: CSSProperties;
}

/** Shows a picture behind its children. It is as large as the screen unless `style` sets another size. */
export function BackgroundImage({
  source,
  resizeMode = "cover",
  imageStyle,
  style,
  className = "",
  children,
  ...others
}: BackgroundImageProps) {
  const uri = typeof source === "string" ? source : source?.uri;
  return (
    <div {...others} className={`${styles.box} ${className}`} style={style}>
      <RemotePicture uri={uri} className={styles.picture} resizeMode={fits[resizeMode]} style={imageStyle} />
      {children}
    </div>
  );
}
