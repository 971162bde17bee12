import styles from "./PageDots.module.css";

interface Props {
  count: number;
  current: number;
  /** Of the slides, at whose lower edge the dots stand. */
  slideHeight: number;
}

export function PageDots({ count, current, slideHeight }: Props) {
  return (
    <div className={styles.dots} style={{ top: slideHeight - 16 }} aria-hidden>
      {Array.from({ length: count }, (_, position) => (
        <i key={position} className={styles.dot} data-current={position === current} />
      ))}
    </div>
  );
}
