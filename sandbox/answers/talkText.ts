import { textOf } from "@/common/textOf";
import { refuse } from "../platform/Refusal";

const MOST_CHARACTERS = 200;

/** What an adviser notes down of a talk, if it can be stored. */
export function talkText(sent: unknown): string {
  const text = textOf(sent) ?? "";
  if (!text.trim()) refuse("请输入沟通内容");
  if (text.length > MOST_CHARACTERS) refuse(`沟通内容不能超过${MOST_CHARACTERS}字`);
  return text;
}
