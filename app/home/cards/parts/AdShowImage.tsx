import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import styles from "./AdShowImage.module.css";

interface Props {
  /** An address in the object storage. */
  uri: string;
  /** The name for screen readers. */
  name: string;
  onPress: () => void;
}

/** A picture with a link, as wide as the page. */
export const AdShowImage = ({ uri, name, onPress }: Props) => (
  <BaseTouchable className={styles.advertisement} aria-label={name} activeOpacity={0.8} onPress={onPress}>
    <Image className={styles.picture} source={{ uri, rounded_corners: 4 }} />
  </BaseTouchable>
);
