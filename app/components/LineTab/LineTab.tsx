import { useState, type CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./LineTab.module.css";

export interface LineTabOption<Value extends number | string = number | string> {
  value: Value;
  text: string;
}

interface Props<Value extends number | string> {
  options?: readonly LineTabOption<Value>[];
  /** The initial option. Later changes of this property are ignored. */
  value?: Value;
  /** Also called for a press on the current option. */
  onChange?: (option: LineTabOption<Value>) => void;
  /** Width of each option. */
  tabItemWidth?: number;
  style?: CSSProperties;
}

/** A narrow row of options, one of which is selected. */
export function LineTab<Value extends number | string>({ options = [], value, onChange, tabItemWidth = 78, style }: Props<Value>) {
  const [current, setCurrent] = useState(value);
  const choose = (option: LineTabOption<Value>) => {
    setCurrent(option.value);
    onChange?.(option);
  };
  return (
    <div className={styles.strip} role="tablist" style={{ width: options.length * tabItemWidth, ...style }}>
      {options.map((option) => (
        <BaseTouchable key={option.value} role="tab" aria-selected={option.value === current} onPress={() => choose(option)}>
          {option.text}
        </BaseTouchable>
      ))}
    </div>
  );
}
