import type { ChartSlice } from "@/components/Chart/Donut";
import styles from "./PieLegend.module.css";

interface Props {
  slices: ChartSlice[];
  /** Formats the value of a slice. */
  valueText?: (value: number) => string;
  /** Sets the legend's padding, and its columns if there are several. */
  className: string | undefined;
}

export const PieLegend = ({ slices, valueText = String, className }: Props) => (
  <ul className={`${styles.legend} ${className}`}>
    {slices.map(({ name, value, color }, index) => (
      <li key={index}>
        <i style={{ background: color }} />
        <span data-lines={1}>{name}</span>
        {valueText(value)}
      </li>
    ))}
  </ul>
);
