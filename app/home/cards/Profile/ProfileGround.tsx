import { image } from "@/common";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { BackgroundPicture } from "@/store/TemplateConfig";
import styles from "./ProfileGround.module.css";

interface Props {
  /** The enterprise's own. */
  picture?: BackgroundPicture;
  /** Its address. */
  uri?: string;
}

/** As wide as the page, and as high as the picture's proportions make it: what is too much is cut off at the top. */
export function ProfileGround({ picture: { designWidth, designHeight } = {}, uri }: Props) {
  const proportions = uri && designWidth && designHeight ? `${designWidth} / ${designHeight}` : undefined;
  return (
    <span className={styles.ground} style={proportions ? { height: "auto", aspectRatio: proportions } : undefined}>
      <RemotePicture uri={uri ?? image.card.bgProfile} />
    </span>
  );
}
