import { autoConvertTime } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import { asNumber } from "@/common/outsideValues";
import type { ActivityHeader } from "@/net/records/Visitor";
import { contentName } from "../contentName";
import { contentTitle } from "../contentTitle";

export const countText = (count: unknown): string => String(asNumber(count) ?? 0);

/** Returns the duration as a text, or "-" if it is unknown. 0 means unknown, too. */
export function lengthText(seconds: unknown): string {
  const known = asNumber(seconds);
  return known ? autoConvertTime(known, true) : "-";
}

/** Returns the channel to which something was shared. */
export function wayText(header: ActivityHeader | undefined): string {
  const way = enumType.ShareSource[header?.type ?? ""];
  return way ? ` 到${way}` : "";
}

/** Returns the name of what the adviser has shared. A ready-made post is named after the content that it links to, its `association`. */
export function sharedName({ respondent, association, title }: ActivityHeader = {}): string {
  return association?.realm ? contentName(association.realm, title) : contentName(respondent?.realm);
}

export const shareTitle = ({ respondent, title }: ActivityHeader = {}): string =>
  contentTitle("ownShares", respondent?.realm, title) || "-";
