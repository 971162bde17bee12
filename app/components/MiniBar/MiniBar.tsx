import { type CSSProperties, memo, useState } from "react";
import { compact } from "@/common/compact";
import { SButton } from "../SButton/SButton";
import styles from "./MiniBar.module.css";

interface Props {
  /** Labels by key, shown in the order of the keys. */
  data: Record<string, string>;
  /** The key selected at first. By default the first one. */
  value?: string;
  onToggle?: (key: string) => void;
  marginHorizontal?: number;
  marginVertical?: number;
}

const hairline = { "--hairline": `${compact.common.border}px` } as CSSProperties;

/** A choice between a few options, side by side. */
export const MiniBar = memo(function MiniBar({ data, value, onToggle, marginHorizontal = 0, marginVertical = 0 }: Props) {
  const [selected, setSelected] = useState(value ?? Object.keys(data)[0]);
  const press = (key: string) => {
    setSelected(key);
    onToggle?.(key);
  };
  return (
    <div className={styles.bar} style={{ ...hairline, margin: `${marginVertical}px ${marginHorizontal}px` }}>
      {Object.entries(data).map(([key, label]) => (
        <SButton key={key} className={styles.segment} aria-pressed={key === selected} onPress={() => press(key)}>
          {label}
        </SButton>
      ))}
    </div>
  );
});
