import type { Realm } from "@/common/enumType/realms";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { EntityRef } from "@/net/records/EntityRef";
import type { FeedItem } from "@/net/records/FeedItem";
import type { SharedCard } from "@/screen/services/SharedCard";
import type { StartedShare } from "@/screen/services/StartedShare";

/** An entry that the adviser wants to share. `start` requests the id by which the platform assigns visitors to this share. */
export interface ShareRequest {
  item: FeedItem;
  shareType: WechatTarget;
  user: User;
  start: () => Promise<StartedShare>;
}

/** The card to send to WeChat, with details for the record of the share. */
export interface FeedShare extends SharedCard {
  /** The content that the entry links to. */
  association?: EntityRef<Realm>;
}

/** The message that says why nothing can be shared. */
export interface ShareRefusal {
  refusal: string;
}

/** An entry as usage events describe it. If pictures are shared, `media` is "IMAGE". */
export type SharedItem = Omit<FeedItem, "media"> & { media: string };
