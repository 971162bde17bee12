import type { ComponentProps, CSSProperties } from "react";
import { compact } from "@/common";
import { RemotePicture } from "../Image/RemotePicture";
import styles from "./BackgroundImage.module.css";

const fits = { cover: "cover", contain: "contain", stretch: "fill", center: "scale-down" } as const;

interface BackgroundImageProps extends ComponentProps<"div"> {
  /** One of the app's own pictures by its address, or a remote one. */
  source?: string | { uri?: string };
  resizeMode?: keyof typeof fits;
  /** Of the picture itself, for example its rounded corners. */
  imageStyle?: CSSProperties;
}

/** A picture behind its children, as large as the phone unless the style says otherwise. */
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
    <div
      {...others}
      className={`${styles.box} ${className}`}
      style={{ width: compact.screen.width, height: compact.common.height, ...style }}
    >
      <RemotePicture uri={uri} className={styles.picture} resizeMode={fits[resizeMode]} style={imageStyle} />
      {children}
    </div>
  );
}
