import { useState } from "react";
import { objectUtils } from "@/common/objectUtils";
import { HeaderRow, type CardHeader } from "./CardHeader";
import { TextCount } from "./TextCount";
import { WordCountEditor, type EditorLook } from "./WordCountEditor";

export interface TextCardProps {
  header?: CardHeader;
  /** `value` is the initial text. When it changes later, it replaces what was typed. */
  data: EditorLook & { value?: string };
  maxLength?: number;
  /** The line below the header. */
  divider?: { visible?: boolean };
  onChangeText?: (text: string) => void;
}

/** A text editor with a character count in its header. */
export function TextCard({ header, data: { value = "", ...look }, maxLength, divider, onChangeText }: TextCardProps) {
  const [previousValue, setPreviousValue] = useState(value);
  const [text, setText] = useState(objectUtils.removeEmojis(value));
  if (value !== previousValue) {
    setPreviousValue(value);
    setText(objectUtils.removeEmojis(value));
  }
  const change = (typed: string) => {
    const next = objectUtils.removeEmojis(typed);
    setText(next);
    onChangeText?.(next);
  };
  return (
    <>
      <HeaderRow header={header} value={<TextCount count={text.length} maxLength={maxLength} />} divider={divider} />
      <WordCountEditor {...look} label={header?.title} value={text} maxLength={maxLength} onChangeText={change} />
    </>
  );
}
