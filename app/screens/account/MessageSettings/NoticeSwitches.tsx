import { style } from "@/common";
import { Setting } from "@/uiKit";
import type { NoticeRow } from "./noticeRows";

interface NoticeSwitchesProps {
  rows: NoticeRow[];
  isOn: (key: string) => boolean;
  onChange: (key: string, isOn: boolean) => void;
}

export function NoticeSwitches({ rows, isOn, onChange }: NoticeSwitchesProps) {
  return rows.map(({ key, name }) => (
    <Setting key={key} type="switch" item={{ name, value: isOn(key) }} onPress={(next) => onChange(key, next === true)} />
  ));
}

/** Explains the switches above it. */
export function Hint({ minHeight, children }: { minHeight: number; children: string }) {
  return <p style={{ ...style.hint, minHeight, margin: 0, padding: "6px 12px", textWrap: "pretty" }}>{children}</p>;
}
