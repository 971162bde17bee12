import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image, type ImageProps } from "../Image/Image";
import styles from "./Grid.module.css";

export interface GridTileProps {
  title?: string;
  image?: ImageProps["source"];
  /** Defaults to the width of the tile. */
  itemHeight?: number;
  style?: CSSProperties;
  /** Shows a red dot. */
  badge?: boolean;
  unReadNum?: number;
  onItemPress?: () => void;
}

const MAX_COUNT = 99;

export function GridTile({ title, image, itemHeight, style, badge = false, unReadNum = 0, onItemPress }: GridTileProps) {
  return (
    <BaseTouchable
      className={`${styles.tile} ${itemHeight ? "" : styles.square}`}
      style={{ height: itemHeight, ...style }}
      onPress={onItemPress}
    >
      <Image source={image} className={typeof image === "object" ? styles.remote : undefined} />
      <span className={styles.title}>{title}</span>
      {badge && <span className={styles.dot}>有更新</span>}
      {unReadNum > 0 && <span className={styles.count}>{unReadNum > MAX_COUNT ? `${MAX_COUNT}+` : unReadNum}</span>}
    </BaseTouchable>
  );
}
