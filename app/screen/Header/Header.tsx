import type { CSSProperties, ReactNode } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { Navigator as Handle } from "@/navigation/Navigator";
import { Navigator } from "../Navigator/Navigator";
import styles from "./Header.module.css";

export interface HeaderProps {
  title?: string;
  /** Shown instead of `title`. */
  children?: ReactNode;
  titleStyle?: CSSProperties;
  style?: CSSProperties;
  /** Used to go back if `onPressLeft` is missing. */
  navigator?: Handle;

  /** Replaces the back icon. `leftTitle` and `leftIcon` replace it with a text or another icon. */
  leftItem?: ReactNode;
  leftTitle?: string;
  leftIcon?: string;
  /** The icon's name for screen readers. */
  leftLabel?: string;
  /** Shows a dot at the icon, for example because a filter is set. */
  leftMark?: boolean;
  onPressLeft?: () => void;
  visibleLeftItem?: boolean;
  leftItemStyle?: CSSProperties;

  rightItem?: ReactNode;
  rightTitle?: string;
  /** Enables the text or icon on the right. By default an icon is enabled and a text isn't. */
  rightState?: boolean;
  rightIcon?: string;
  rightLabel?: string;
  rightMark?: boolean;
  onPressRight?: () => void;
  rightItemStyle?: CSSProperties;
  rightTitleStyle?: CSSProperties;

  /** The width of each of the two cells beside the title. */
  customWidth?: number;
}

const CELL_WIDTH = 70;

export function Header(props: HeaderProps) {
  const {
    title,
    children = title,
    titleStyle,
    style,
    visibleLeftItem = true,
    leftTitle,
    leftItemStyle,
    rightItemStyle,
    customWidth,
  } = props;
  const width = customWidth || CELL_WIDTH;
  return (
    <header className={styles.header} style={style}>
      <div className={styles.left} style={{ width, paddingLeft: leftTitle ? 0 : 12, ...leftItemStyle }}>
        {visibleLeftItem && <LeftItem {...props} />}
      </div>
      {children && (
        <h1
          data-lines={1}
          style={{ [customWidth ? "minWidth" : "width"]: `calc(100% - ${2 * CELL_WIDTH + (customWidth ?? 0)}px)`, ...titleStyle }}
        >
          {children}
        </h1>
      )}
      <div className={styles.right} style={{ width, ...rightItemStyle }}>
        <RightItem {...props} />
      </div>
    </header>
  );
}

function LeftItem({ leftItem, leftTitle, leftIcon = image.icon.back, leftLabel = "返回", leftMark, onPressLeft, navigator }: HeaderProps) {
  if (leftItem) return leftItem;
  const press = () => (onPressLeft ? onPressLeft() : (navigator ?? Navigator).pop());
  return (
    <BaseTouchable
      className={leftTitle ? styles.leftText : styles.leftIcon}
      aria-label={leftTitle ? undefined : leftLabel}
      aria-description={leftMark ? "生效中" : undefined}
      debounceMillisecond={0}
      onPress={press}
    >
      {leftTitle || <img src={leftIcon} alt="" />}
      {leftMark && <i className={styles.mark} />}
    </BaseTouchable>
  );
}

function RightItem(props: HeaderProps) {
  const { rightItem, rightTitle, rightTitleStyle, rightState = !rightTitle, rightIcon, rightLabel, rightMark, onPressRight } = props;
  if (rightItem) return rightItem;
  if (!rightTitle && !rightIcon) return null;
  return (
    <BaseTouchable
      className={rightTitle ? styles.rightText : styles.rightIcon}
      style={rightTitle ? rightTitleStyle : undefined}
      aria-label={rightTitle ? undefined : rightLabel}
      aria-description={rightMark ? "生效中" : undefined}
      disabled={!rightState}
      onPress={() => onPressRight?.()}
    >
      {rightTitle || <img src={rightIcon} alt="" />}
      {rightMark && <i className={styles.mark} />}
    </BaseTouchable>
  );
}
