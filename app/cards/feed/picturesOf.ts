import { buildConfig } from "@/common/buildConfig";
import { safeParse } from "@/common/safeParse";
import type { FeedItem } from "@/net/records/FeedItem";

/** The addresses of an entry's pictures. Every morning paper has the same one. */
export function picturesOf({ media, avatar }: Partial<Pick<FeedItem, "media" | "avatar">>): string[] {
  const pictures = media === "HEADLINE" ? [{ avatar: buildConfig.pictures.feedHeadline }] : avatar;
  return safeParse.list(pictures, (picture) => safeParse.text(safeParse.record(picture)?.avatar) || undefined) ?? [];
}
