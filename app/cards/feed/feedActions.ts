import { screenName } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { educationTarget } from "@/links/educationTarget";
import { liveShowTarget } from "@/links/liveShowTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { FeedItem } from "@/net/records/FeedItem";
import type { FeedHost } from "./FeedHost";
import type { ForwardInfo } from "./forwards";
import type { FeedContent } from "./getMediaDetail";
import { createFeedShare } from "./sharing/createFeedShare";

type Target = (item: FeedContent, context: FeedHost["context"]) => ScreenToOpen | undefined;

const targets = byCode<Partial<Record<FeedItem["media"], Target>>>({
  HEADLINE: ({ mediaId: id }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id }),
  ARTICLE: ({ uri }) => screenToOpen(screenName.LEADS_HELPER_WX_LINK, { uri }),
  GENE_ARTICLE: ({ mediaId, media }, context) => screenToOpen(screenName.LEADS_HELPER_TRANSMIT_EDIT, { mediaId, media, context }),
  LIVE: ({ mediaId }) => liveShowTarget(mediaId, true),
  TEACH: (item) => educationTarget({ ...item, id: item.mediaId }, true),
});

/** The actions on an entry. */
export interface FeedActions {
  share: (item: FeedItem) => Promise<ForwardInfo | undefined>;
  open: (content: FeedContent) => void;
  showPicture: (item: FeedItem, pictures: string[], index: number) => void;
}

/** Records a usage event for a press on an entry's content, or for a share. `suffix` is the end of the event's name. */
type Track = (record: { data: object } | { item: object }, suffix: "content" | "get_customer") => void;

/** Creates the actions. They are the same on all pages that show the feed. */
export const feedActions = (host: FeedHost, track: Track): FeedActions => ({
  share: createFeedShare({ ...host, track: (item) => track({ item }, "get_customer") }),
  open(content) {
    track({ data: content }, "content");
    openContent(content, host);
  },
  showPicture(item, images, index) {
    host.showModal(screenName.GALLERY, { images, index });
    track({ data: { ...item, title: item.title || "分享图片", media: "IMAGE", uri: images[index] } }, "content");
  },
});

/** Opens the content of an entry: the morning paper, the article, the live show or the course. */
function openContent(item: FeedContent, { context, pushModal }: Pick<FeedHost, "context" | "pushModal">): void {
  const target = targets[item.media]?.(item, context);
  if (target) pushModal(target.screen, { ...target.props });
}
