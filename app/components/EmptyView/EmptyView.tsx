import type { CSSProperties } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./EmptyView.module.css";

/** The picture and the text that show if a list has no rows. */
export interface EmptyContent {
  /** The address of a picture that replaces the usual one, or `false` for none. */
  source?: string | false;
  title?: string;
}

interface Props extends EmptyContent {
  /** Text in the form of a button. The whole area can be pressed, not only this text. */
  action?: string;
  style?: CSSProperties;
  textStyle?: CSSProperties;
  /** Called for a press anywhere in the area. If missing, the area can't be pressed. */
  onPress?: () => void;
}

/** Shown instead of a list or a page without content. */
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
