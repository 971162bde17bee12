import { image } from "@/common";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { BackgroundPicture } from "@/store/TemplateConfig";
import styles from "./ProfileGround.module.css";

interface Props {
  /** The size of the enterprise's own picture, for its proportions. */
  picture?: BackgroundPicture;
  /** The full address of the enterprise's own picture. */
  uri?: string;
}

/** The picture behind the card, as wide as the page. Its height follows from its proportions, and the top is cut off if it is too high. */
export function ProfileGround({ picture: { designWidth, designHeight } = {}, uri }: Props) {
  const proportions = uri && designWidth && designHeight ? `${designWidth} / ${designHeight}` : undefined;
  return (
    <span className={styles.ground} style={proportions ? { height: "auto", aspectRatio: proportions } : undefined}>
      <RemotePicture uri={uri ?? image.card.bgProfile} />
    </span>
  );
}
