/*
 * Lays out a name, its value and an optional dividing line. The item's key decides whether the
 * value is split into tags or shown as it is, and a press handler decides whether a shown value
 * can be touched.
 */
import type { CSSProperties, ReactNode } from "react";
import { style } from "@/common/style";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Tag } from "../Tag/Tag";
import styles from "./CardText.module.css";

interface CardTextItem {
  /** If it is "tag", `value` is a comma-separated list of tags. */
  key?: string;
  name?: string;
  value?: ReactNode;
}

interface CardTextProps {
  item: CardTextItem;
  nameStyle?: CSSProperties;
  valueStyle?: CSSProperties;
  hideLine?: boolean;
  /** Starts the dividing line at the name instead of the edge. */
  hasMargin?: boolean;
  onRightPress?: () => void;
}

/** A name and its value on a card. */
export function CardText({ item, nameStyle, valueStyle, hideLine = false, hasMargin = false, onRightPress }: CardTextProps) {
  // A "tag" item ignores valueStyle and onRightPress, since only Value receives them.
  return (
    <div className={styles.line}>
      <span className={styles.name} style={nameStyle}>
        {item.name}
      </span>
      {item.key === "tag" ? <Tags value={item.value} /> : <Value style={valueStyle} value={item.value} onPress={onRightPress} />}
      {!hideLine && <div className={styles.rule} style={{ ...style.borderBottom, left: hasMargin ? 14 : 0 }} />}
    </div>
  );
}

function Tags({ value }: { value: ReactNode }) {
  // Empty parts are dropped, so "a,,b" gives two tags and an empty string gives none. A value that
  // isn't a string has no tags either.
  const names = typeof value === "string" ? value.split(",").filter(Boolean) : [];
  return (
    <span className={styles.tags}>
      {names.map((name, index) => (
        <Tag key={index} name={name} />
      ))}
    </span>
  );
}

function Value({ value, style: look, onPress }: { value: ReactNode; style?: CSSProperties; onPress?: () => void }) {
  // Without a handler the value stays a plain span, so that it isn't presented as something to
  // press.
  if (!onPress) {
    return (
      <span className={styles.value} style={look}>
        {value}
      </span>
    );
  }
  return (
    <BaseTouchable className={styles.value} style={look} onPress={onPress}>
      {value}
    </BaseTouchable>
  );
}
