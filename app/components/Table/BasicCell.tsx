/*
 * Draws a standard table row with a picture, a title, an optional subtitle and an optional arrow.
 * The whole row is one touchable, and a press reports the row's index.
 */
import { image } from "@/common/image";
import { style } from "@/common/style";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image, type ImageProps } from "../Image/Image";
import styles from "./BasicCell.module.css";

interface Props {
  /**
   * Handed back to `onPress` unchanged, so one handler can serve many rows.
   */
  index: number;
  title?: string;
  subTitle?: string;
  avatar?: ImageProps["source"];
  arrow?: boolean;
  onPress?: (index: number) => void;
}

/**
 * Without `onPress`, an `activeOpacity` of 1 keeps the row from fading under a finger, and the
 * press itself does nothing. With a handler, undefined leaves the touchable's default in place.
 */
export function BasicCell({ index, title, subTitle, avatar, arrow, onPress }: Props) {
  return (
    <BaseTouchable
      isRow
      className={styles.cell}
      style={style.borderBottom}
      activeOpacity={onPress ? undefined : 1}
      onPress={() => onPress?.(index)}
    >
      <Image source={avatar} className={styles.avatar} />
      <span className={styles.texts}>
        <span className={styles.title}>{title}</span>
        {subTitle && <span className={styles.subTitle}>{subTitle}</span>}
      </span>
      {arrow && <img src={image.icon.arrow} alt="" />}
    </BaseTouchable>
  );
}
