import { visitWords } from "@/cards/visitWords";
import { autoConvertTime, autoYMDhm } from "@/common/displayText";
import type { RelayStep } from "@/net/records/RelayPath";

/** When somebody passed it on or looked at it, and to whom or for how long. */
export function describeStep({ time, type, duration = 0 }: RelayStep): string {
  const { did, way } = visitWords("path", type);
  return `${autoYMDhm(time).trim()} ${did}${type === "VIEW" ? ` ${autoConvertTime(duration, true)}` : way}`;
}
