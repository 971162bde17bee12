import { Fragment } from "react";
import { asString } from "@/common/asString";

interface KeywordTextProps {
  text: string;
  /** Without one the text stays as it is. */
  keyword?: string;
  color?: string;
}

/** A text in which the keyword stands out wherever it occurs in just this spelling. */
export function KeywordText({ text, keyword, color = "var(--color-primary)" }: KeywordTextProps) {
  const words = asString(text) ?? "-";
  if (!keyword) return words;
  return words.split(keyword).map((part, index) => (
    <Fragment key={index}>
      {index > 0 && <span style={{ color }}>{keyword}</span>}
      {part}
    </Fragment>
  ));
}
