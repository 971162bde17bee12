import styles from "./PageDots.module.css";

interface Props {
  count: number;
  current: number;
  /** Height of the slides. The dots are drawn near their lower edge. */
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
