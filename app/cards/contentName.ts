import { enumType } from "@/common/enumType";
import { textOf } from "@/common/textOf";

/** What was looked at or passed on: its kind and title. An adviser has but one smart card, which needs no title. */
export function contentName(realm: string | undefined, title?: unknown): string {
  const kind = enumType.TrackType[realm ?? ""];
  const named = realm === "MICROMARKETING" ? [kind] : [kind, textOf(title)];
  return named.filter(Boolean).join("：") || "-";
}
