import { useState } from "react";
import { objectUtils } from "@/common/objectUtils";
import { HeaderRow, type CardHeader } from "./CardHeader";
import { TextCount } from "./TextCount";
import { WordCountEditor, type EditorLook } from "./WordCountEditor";

export interface TextCardProps {
  header?: CardHeader;
  /** The text to begin with; another one later takes the place of what was typed. */
  data: EditorLook & { value?: string };
  maxLength?: number;
  /** The line below the header. */
  divider?: { visible?: boolean };
  onChangeText?: (text: string) => void;
}

/** An editor whose header counts with it. */
export function TextCard({ header, data: { value = "", ...look }, maxLength, divider, onChangeText }: TextCardProps) {
  const [given, setGiven] = useState(value);
  const [text, setText] = useState(objectUtils.removeEmojis(value));
  if (value !== given) {
    setGiven(value);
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
