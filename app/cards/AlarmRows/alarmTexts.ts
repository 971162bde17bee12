import { autoConvertTime } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import { textOf } from "@/common/textOf";
import { untrusted } from "@/common/untrusted";
import type { ActivityHeader } from "@/net/records/Visitor";

const { TrackType } = enumType;

export const countText = (count: unknown): string => String(untrusted.number(count) ?? 0);

/** Nobody looks for no time at all: then it isn't known. */
export function lengthText(seconds: unknown): string {
  const known = untrusted.number(seconds);
  return known ? autoConvertTime(known, true) : "-";
}

const named = (realm: string | undefined, title: unknown): string => [TrackType[realm ?? ""], textOf(title)].filter(Boolean).join("：");

/** What was looked at or passed on. An adviser has one card, so that its title says nothing. */
export function contentText({ respondent, title }: ActivityHeader = {}): string {
  const realm = respondent?.realm;
  return named(realm, realm === "MICROMARKETING" ? undefined : title);
}

/** What the adviser has shared: for a ready-made post, what lies behind it. */
export function sharedText({ respondent, association, title }: ActivityHeader = {}): string {
  return association?.realm ? named(association.realm, title) : named(respondent?.realm, undefined);
}

/** What is shared under one name, whatever title it had. */
const shareTitles: Readonly<Record<string, string>> = { MICROMARKETING: "营销主页", CONTENT: "今日朋友圈", POSTER: "精品海报" };

export const shareTitle = ({ respondent, title }: ActivityHeader = {}): string =>
  shareTitles[respondent?.realm ?? ""] ?? (textOf(title) || "-");
