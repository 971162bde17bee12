import type { ReactNode } from "react";
import { isEmpty } from "@/common";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Tag } from "../Tag/Tag";
import { Label, Line, settingText } from "./rowParts";
import type { RowProps } from "./RowProps";
import styles from "./Setting.module.css";

/** A read-only row with a name and a value. */
export function InfoRow(props: RowProps) {
  return (
    <div className={`${styles.row} ${styles.info}`} style={props.style}>
      <Label {...props} />
      <RightValue {...props} className={styles.value} />
      <Line {...props} />
    </div>
  );
}

/** A centred title, with a value below it that can be pressed. */
export function TitleRow(props: RowProps) {
  return (
    <div className={styles.title} style={props.style}>
      <b style={props.nameStyle}>{props.item.name}</b>
      <RightValue {...props} className={styles.link} />
      <Line {...props} />
    </div>
  );
}

function RightValue({ setting, value, valueStyle, onRightPress, className }: RowProps & { className?: string }): ReactNode {
  if (isEmpty(value)) return null;
  const look = { className, style: valueStyle };
  const content = typeof value === "object" ? value : settingText(value);
  if (!onRightPress) return <span {...look}>{content}</span>;
  return (
    <BaseTouchable {...look} onPress={() => setting.props.onRightPress?.()}>
      {content}
    </BaseTouchable>
  );
}

/** Shows a comma-separated value, such as "高净值,稳健型", as tags. */
export function TagRow(props: RowProps) {
  const names = settingText(props.value).split(",").filter(Boolean);
  return (
    <div className={`${styles.row} ${styles.info}`}>
      <Label {...props} />
      <span className={styles.tags}>
        {names.map((name, place) => (
          <Tag key={place} name={name} style={props.valueStyle} textStyle={props.textStyle} />
        ))}
      </span>
      <Line {...props} />
    </div>
  );
}
