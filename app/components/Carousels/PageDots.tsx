import { sliderEntryStyles } from "../SliderEntry/sliderEntryStyles";
import styles from "./PageDots.module.css";

export function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <div className={styles.dots} style={{ top: sliderEntryStyles.slideHeight - 16 }} aria-hidden>
      {Array.from({ length: count }, (_, position) => (
        <i key={position} className={styles.dot} data-current={position === current} />
      ))}
    </div>
  );
}
