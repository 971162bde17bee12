import type { AriaAttributes, CSSProperties } from "react";
import { layout } from "@/common/layout";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image, type ImageProps } from "../Image/Image";
import styles from "./Footer.module.css";

interface Action extends Pick<AriaAttributes, "aria-label" | "aria-pressed"> {
  title: string;
  icon?: ImageProps["source"];
  /** Without it the action only shows, the wide one in grey. */
  onPress?: () => void;
}

interface FooterProps {
  /** The wide one, which comes first in spite of its name. */
  rightItemInfo?: Action | null;
  leftItemInfo?: readonly (Action & { style?: CSSProperties })[];
  /** The wide one stands behind the others. */
  isMainLast?: boolean;
}

/** What can be done with the record that a screen shows, along the screen's lower edge. */
export function Footer({ rightItemInfo: main, leftItemInfo: others = [], isMainLast = false }: FooterProps) {
  const wide = main && <FooterAction {...main} className={styles.main} />;
  return (
    <div className={styles.bar} style={{ height: layout.screen.footer.height }}>
      {!isMainLast && wide}
      {others.map((action) => (
        <FooterAction key={action.title} {...action} className={styles.other} />
      ))}
      {isMainLast && wide}
    </div>
  );
}

function FooterAction({ title, icon, onPress, ...others }: Action & { className?: string; style?: CSSProperties }) {
  return (
    <BaseTouchable activeOpacity={0.8} disabled={!onPress} {...others} onPress={onPress && (() => onPress())}>
      <Image source={icon} className={styles.icon} />
      <span data-lines={1}>{title}</span>
    </BaseTouchable>
  );
}
