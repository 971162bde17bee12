import { buildConfig } from "@/common/buildConfig";
import { asList, asRecord, asString } from "@/common/outsideValues";
import type { FeedItem } from "@/net/records/FeedItem";

/** Returns the addresses of an entry's pictures. All morning papers have the same picture. */
export function picturesOf({ media, avatar }: Partial<Pick<FeedItem, "media" | "avatar">>): string[] {
  const pictures = media === "HEADLINE" ? [{ avatar: buildConfig.pictures.feedHeadline }] : avatar;
  return asList(pictures, (picture) => asString(asRecord(picture)?.avatar) || undefined) ?? [];
}
