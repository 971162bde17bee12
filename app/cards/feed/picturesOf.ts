import { buildConfig } from "@/common/buildConfig";
import { safeParse } from "@/common/safeParse";
import type { FeedItem } from "@/net/records/FeedItem";

/** Returns the addresses of an entry's pictures. All morning papers have the same picture. */
export function picturesOf({ media, avatar }: Partial<Pick<FeedItem, "media" | "avatar">>): string[] {
  const pictures = media === "HEADLINE" ? [{ avatar: buildConfig.pictures.feedHeadline }] : avatar;
  return safeParse.list(pictures, (picture) => safeParse.text(safeParse.record(picture)?.avatar) || undefined) ?? [];
}
