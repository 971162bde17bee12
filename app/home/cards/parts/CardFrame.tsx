import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./CardFrame.module.css";

interface Props {
  title?: string;
  /** Shows a button 更多 at the right end of the heading. */
  onMore?: () => void;
  /** Makes the whole heading a button, not only 更多. */
  pressesHeading?: boolean;
  children: ReactNode;
}

/** The white panel of a card, with its heading. */
export function CardFrame({ title, onMore, pressesHeading, children }: Props) {
  return (
    <section className={styles.frame}>
      {(title || onMore) && <Heading title={title} onMore={onMore} pressesHeading={pressesHeading} />}
      {children}
    </section>
  );
}

function Heading({ title, onMore, pressesHeading }: Omit<Props, "children">) {
  const name = title && <h2 data-lines={1}>{title}</h2>;
  if (!onMore) return <header className={styles.heading}>{name}</header>;
  if (pressesHeading)
    return (
      <BaseTouchable className={styles.heading} aria-label={`${title ?? ""}更多`} onPress={onMore}>
        {name}
        <span>更多</span>
      </BaseTouchable>
    );
  return (
    <header className={styles.heading}>
      {name}
      <BaseTouchable aria-label={`${title ?? ""}更多`} onPress={onMore}>
        更多
      </BaseTouchable>
    </header>
  );
}
