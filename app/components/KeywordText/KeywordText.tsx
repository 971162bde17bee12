import { Fragment } from "react";
import { asString } from "@/common/outsideValues";

interface KeywordTextProps {
  text: string;
  /** If missing, nothing is highlighted. */
  keyword?: string;
  color?: string;
}

/** Highlights the keyword in a text. Upper and lower case must match. */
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
