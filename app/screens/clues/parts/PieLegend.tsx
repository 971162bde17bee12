import type { ChartSlice } from "@/components/Chart/Donut";
import styles from "./PieLegend.module.css";

interface Props {
  slices: ChartSlice[];
  /** In which words the legend tells a slice's value. */
  valueText?: (value: number) => string;
  /** Gives the legend its padding, and columns if there are several. */
  className: string | undefined;
}

/** What the colours of a donut mean. */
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
