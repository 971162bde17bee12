import { asString } from "@/common/asString";
import { enumType } from "@/common/enumType";

/** What was looked at or passed on: its kind and title. An adviser has but one smart card, which needs no title. */
export function contentName(realm: string | undefined, title?: unknown): string {
  const kind = enumType.TrackType[realm ?? ""];
  const named = realm === "MICROMARKETING" ? [kind] : [kind, asString(title)];
  return named.filter(Boolean).join("：") || "-";
}
