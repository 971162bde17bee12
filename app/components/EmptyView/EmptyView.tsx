import type { CSSProperties } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./EmptyView.module.css";

/** Shown in place of missing rows. */
export interface EmptyContent {
  /** The address of a picture that replaces the usual one, or `false` for none. */
  source?: string | false;
  title?: string;
}

interface Props extends EmptyContent {
  /** What a press does, in the look of a button. */
  action?: string;
  style?: CSSProperties;
  textStyle?: CSSProperties;
  /** A press anywhere; without it there is nothing to press. */
  onPress?: () => void;
}

/** Stands in the place of a list or a page without content. */
export function EmptyView({ source = image.icon.empty, title = "暂无数据", action, style, textStyle, onPress }: Props) {
  const content = (
    <>
      {source && <img src={source} alt="" />}
      <span style={textStyle}>{title}</span>
      {action && <span className={styles.action}>{action}</span>}
    </>
  );
  const look = { className: styles.empty, style };
  if (!onPress) return <div {...look}>{content}</div>;
  return (
    <BaseTouchable {...look} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}
