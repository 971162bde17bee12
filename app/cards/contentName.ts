import { enumType } from "@/common/enumType";
import { asString } from "@/common/outsideValues";

/**
 * Returns the kind and the title of what was opened or forwarded. A business card, `MICROMARKETING`, has no title, because
 * each adviser has only one.
 */
export function contentName(realm: string | undefined, title?: unknown): string {
  const kind = enumType.TrackType[realm ?? ""];
  const named = realm === "MICROMARKETING" ? [kind] : [kind, asString(title)];
  return named.filter(Boolean).join("：") || "-";
}
