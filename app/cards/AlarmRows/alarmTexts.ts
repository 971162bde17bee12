import { autoConvertTime } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import { asNumber } from "@/common/outsideValues";
import type { ActivityHeader } from "@/net/records/Visitor";
import { contentName } from "../contentName";
import { contentTitle } from "../contentTitle";

export const countText = (count: unknown): string => String(asNumber(count) ?? 0);

/** Returns the duration as a text, or "-" if it is unknown. 0 means unknown, too. */
export function durationText(seconds: unknown): string {
  const known = asNumber(seconds);
  return known ? autoConvertTime(known, true) : "-";
}

/** Returns the channel to which something was shared, such as " 到微信好友". */
export function channelText(header: ActivityHeader | undefined): string {
  const channel = enumType.ShareSource[header?.type ?? ""];
  return channel ? ` 到${channel}` : "";
}

/** Returns the name of what the adviser has shared. A ready-made post is named after the content that it links to, its `association`. */
export function sharedName({ respondent, association, title }: ActivityHeader = {}): string {
  return association?.realm ? contentName(association.realm, title) : contentName(respondent?.realm);
}

export const shareTitle = ({ respondent, title }: ActivityHeader = {}): string =>
  contentTitle("ownShares", respondent?.realm, title) || "-";
