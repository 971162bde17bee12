import { screenName } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import type { FeedContent } from "./FeedContent";
import type { FeedHost } from "./FeedHost";
import type { ForwardInfo } from "./forwards";
import { openContent } from "./openContent";
import { feedSharing } from "./sharing/feedSharing";

/** What can be done with an entry. */
export interface FeedActions {
  share: (item: FeedItem) => Promise<ForwardInfo | undefined>;
  open: (content: FeedContent) => void;
  showPicture: (item: FeedItem, pictures: string[], index: number) => void;
}

/** Is told of each press on a content and of each share, with the suffix of the event's name. */
type Track = (record: { data: object } | { item: object }, suffix: "content" | "get_customer") => void;

/** The same wherever the moments show. */
export const feedActions = (host: FeedHost, track: Track): FeedActions => ({
  share: feedSharing({ ...host, track: (item) => track({ item }, "get_customer") }),
  open(content) {
    track({ data: content }, "content");
    openContent(content, host);
  },
  showPicture(item, images, index) {
    host.showModal(screenName.GALLERY, { images, index });
    track({ data: { ...item, title: item.title || "分享图片", media: "IMAGE", uri: images[index] } }, "content");
  },
});
