import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import styles from "./WxCircle.module.css";

/** A post's own pictures, three in a row. A single one stands upright, as a poster does. */
export const PostPictures = ({ pictures, onPress }: { pictures: string[]; onPress: (index: number) => void }) => (
  <div className={styles.pictures} data-single={pictures.length === 1 || undefined}>
    {pictures.map((uri, index) => (
      <BaseTouchable key={index} aria-label={`第${index + 1}张图片`} onPress={() => onPress(index)}>
        <Image source={{ uri }} />
      </BaseTouchable>
    ))}
  </div>
);
