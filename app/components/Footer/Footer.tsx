import type { AriaAttributes, CSSProperties } from "react";
import { layout } from "@/common/layout";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image, type ImageProps } from "../Image/Image";
import styles from "./Footer.module.css";

interface Action extends Pick<AriaAttributes, "aria-label" | "aria-pressed"> {
  title: string;
  icon?: ImageProps["source"];
  /** If missing, the action can't be pressed. The wide button is then grey. */
  onPress?: () => void;
}

interface FooterProps {
  /** The wide button. It comes first despite its name. */
  rightItemInfo?: Action | null;
  leftItemInfo?: readonly (Action & { style?: CSSProperties })[];
  /** Places the wide button after the others. */
  isMainLast?: boolean;
}

/** The actions for the record that a screen shows, at the lower edge of the screen. */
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
