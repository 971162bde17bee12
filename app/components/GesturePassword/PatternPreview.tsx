import styles from "./GesturePassword.module.css";

const dots = ["1", "2", "3", "4", "5", "6", "7", "8", "9"];
const CELL = 14;

/** A small picture of a pattern. It doesn't show the order of the dots. */
export function PatternPreview({ value }: { value: string }) {
  return (
    <svg className={styles.preview} width={3 * CELL} height={3 * CELL} role="img" aria-label={value ? "已绘制的图案" : "尚未绘制图案"}>
      {dots.map((dot, index) => (
        <circle
          key={dot}
          cx={CELL * ((index % 3) + 0.5)}
          cy={CELL * (Math.floor(index / 3) + 0.5)}
          r={3}
          data-lit={value.includes(dot) || undefined}
        />
      ))}
    </svg>
  );
}
