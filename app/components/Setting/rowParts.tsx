import type { CSSProperties } from "react";
import { image } from "@/common/image";
import { Image } from "../Image/Image";
import type { RowProps } from "./RowProps";
import type { SettingIcon, SettingValue } from "./SettingProps";
import styles from "./Setting.module.css";

/** Returns the value as text, or an empty text if it is an element. */
export const settingText = (value: SettingValue): string =>
  typeof value === "string" || (typeof value === "number" && !Number.isNaN(value)) ? String(value) : "";

/** Cuts a text after `count` lines. A single line isn't clamped, because browsers would hide the "…" of a text on the right. */
const lines = (count?: number): CSSProperties | undefined =>
  count === 1 ? { display: "block", textOverflow: "ellipsis", whiteSpace: "nowrap" } : { WebkitLineClamp: count };

/** The icon, the name and the star of a required field. */
export function Label({ item, icon = item.icon, require, nameStyle, nameNumberOfLines }: RowProps) {
  if (!item.name && !icon && !require) return null;
  return (
    <span className={styles.label}>
      {icon && <Icon icon={icon} />}
      {(item.name || require) && (
        <span className={styles.name} style={{ ...lines(nameNumberOfLines), ...nameStyle }}>
          {item.name}
          {require && <span className={styles.star} />}
        </span>
      )}
    </span>
  );
}

const ICON_SIZE = 20;

function Icon({ icon }: { icon: SettingIcon }) {
  if (typeof icon === "string") return <Image source={icon} className={styles.icon} />;
  const { uri, width = ICON_SIZE, height = ICON_SIZE } = icon;
  return <Image source={{ uri }} className={styles.icon} style={{ width, height }} />;
}

/** The value or its placeholder, and the unit. */
export function Value({ item: { placeholder, unit, multiline }, value, valueStyle, numberOfLines = 1 }: RowProps) {
  if (typeof value === "object" && value) return <span className={styles.hold}>{value}</span>;
  const text = settingText(value);
  if (!text && !placeholder && !unit) return <span className={styles.rest} />;
  return (
    <span className={styles.hold}>
      <span className={text ? styles.value : styles.placeholder} style={{ ...lines(multiline ? undefined : numberOfLines), ...valueStyle }}>
        {text || placeholder}
      </span>
      {unit && (
        <span className={styles.unit} style={valueStyle}>
          {unit}
        </span>
      )}
    </span>
  );
}

/** The arrow of rows that open something. */
export const Arrow = () => <img src={image.icon.arrow} alt="" className={styles.arrow} />;

export function Line({ divider, dividerVisible = true }: RowProps) {
  return dividerVisible && divider?.visible !== false && <i className={styles.line} style={divider?.style} />;
}
