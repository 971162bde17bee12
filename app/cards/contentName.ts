import { asString } from "@/common/asString";
import { enumType } from "@/common/enumType";

/** Returns the kind and the title of what was opened or forwarded. Each adviser has only one smart card, which needs no title. */
export function contentName(realm: string | undefined, title?: unknown): string {
  const kind = enumType.TrackType[realm ?? ""];
  const named = realm === "MICROMARKETING" ? [kind] : [kind, asString(title)];
  return named.filter(Boolean).join("：") || "-";
}
