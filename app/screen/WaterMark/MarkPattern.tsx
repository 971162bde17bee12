import styles from "./WaterMark.module.css";

export interface Mark {
  text: string;
  fontSize: number;
  /** The space above and below each text. `gap` is the space between two texts in a line. */
  marginY: number;
  gap: number;
}

const lines = Array.from({ length: 20 }, (_, line) => line);
const items = Array.from({ length: 6 }, (_, item) => item);

/** Repeats the text all over its parent, tilted and staggered. */
export function MarkPattern({ text, fontSize, marginY, gap }: Mark) {
  return (
    <div className={styles.mark} aria-hidden>
      <div className={styles.block} style={{ fontSize }}>
        {lines.map((line) => (
          <div key={line} className={styles.line}>
            {items.map((item) => (
              <span
                key={item}
                style={{ margin: line % 2 === 0 ? `${marginY}px ${gap}px ${marginY}px 0` : `${marginY}px 0 ${marginY}px ${gap}px` }}
              >
                {text}
              </span>
            ))}
          </div>
        ))}
      </div>
    </div>
  );
}
