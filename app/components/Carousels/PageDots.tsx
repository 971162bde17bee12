import { sliderEntryStyles } from "../SliderEntry/sliderEntryStyles";
import styles from "./PageDots.module.css";

export function PageDots({ count, current }: { count: number; current: number }) {
  return (
    <div className={styles.dots} style={{ top: sliderEntryStyles.slideHeight - 16 }} role="img" aria-label={`第${current + 1}张，共${count}张`}>
      {Array.from({ length: count }, (_, position) => (
        <i key={position} className={styles.dot} data-current={position === current} />
      ))}
    </div>
  );
}
