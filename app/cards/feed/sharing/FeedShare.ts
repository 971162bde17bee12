import type { Realm } from "@/common/enumType/realms";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { EntityRef } from "@/net/records/EntityRef";
import type { FeedItem } from "@/net/records/FeedItem";
import type { SharedCard } from "@/screen/services/SharedCard";
import type { StartedShare } from "@/screen/services/StartedShare";

/** What somebody wants to share, and how a share with an id of its own begins. */
export interface ShareWish {
  item: FeedItem;
  shareType: WechatTarget;
  user: User;
  start: () => Promise<StartedShare>;
}

/** The card that goes out, and what its record says. */
export interface FeedShare extends SharedCard {
  /** What is shared by way of the entry. */
  association?: EntityRef<Realm>;
}

/** A word about why there is nothing to share. */
export interface ShareRefusal {
  refusal: string;
}

/** An entry as events tell of it: pictures have a kind of their own there. */
export type SharedItem = Omit<FeedItem, "media"> & { media: string };
