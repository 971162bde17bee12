import { buildConfig } from "@/common/buildConfig";
import { untrusted } from "@/common/untrusted";
import type { FeedItem } from "@/net/records/FeedItem";

/** The addresses of an entry's pictures. Every morning paper has the same one. */
export function picturesOf({ media, avatar }: Partial<Pick<FeedItem, "media" | "avatar">>): string[] {
  const pictures = media === "HEADLINE" ? [{ avatar: buildConfig.pictures.feedHeadline }] : avatar;
  return untrusted.list(pictures, (picture) => untrusted.text(untrusted.record(picture)?.avatar) || undefined) ?? [];
}
