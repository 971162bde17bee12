/*
 * Decides which screen an entry leads to and pushes it. A table maps the entry's media to a
 * function that builds the screen and its props from the entry and, for some kinds, the host's
 * context.
 */
import { screenName } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { educationTarget } from "@/links/educationTarget";
import { liveShowTarget } from "@/links/liveShowTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { FeedItem } from "@/net/records/FeedItem";
import type { FeedContent } from "./FeedContent";
import type { FeedHost } from "./FeedHost";

type Target = (item: FeedContent, context: FeedHost["context"]) => ScreenToOpen | undefined;

const targets = byCode<Partial<Record<FeedItem["media"], Target>>>({
  HEADLINE: ({ mediaId: id }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id }),
  ARTICLE: ({ uri }) => screenToOpen(screenName.LEADS_HELPER_WX_LINK, { uri }),
  GENE_ARTICLE: ({ mediaId, media }, context) => screenToOpen(screenName.LEADS_HELPER_TRANSMIT_EDIT, { mediaId, media, context }),
  LIVE: ({ mediaId }) => liveShowTarget(mediaId, true),
  // The course is named by `mediaId`, which therefore takes the place of the entry's own id: entry
  // 9 with `mediaId` 71 opens course 71.
  TEACH: (item) => educationTarget({ ...item, id: item.mediaId }, true),
});

/** Opens what lies behind an entry: the paper, the article, the live show or the course. */
export function openContent(item: FeedContent, { context, pushModal }: Pick<FeedHost, "context" | "pushModal">): void {
  // A media without a function, such as PICTURE, and a function that returns no target both leave
  // the press without effect.
  const target = targets[item.media]?.(item, context);
  if (target) pushModal(target.screen, { ...target.props });
}
