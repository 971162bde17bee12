import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import styles from "./AdShowImage.module.css";

interface Props {
  /** In the object storage. */
  uri: string;
  /** For whoever can't see the picture. */
  name: string;
  onPress: () => void;
}

/** A still picture, as wide as the page leaves room, that leads somewhere. */
export const AdShowImage = ({ uri, name, onPress }: Props) => (
  <BaseTouchable className={styles.advertisement} aria-label={name} activeOpacity={0.8} onPress={onPress}>
    <Image className={styles.picture} source={{ uri, rounded_corners: 4 }} />
  </BaseTouchable>
);
