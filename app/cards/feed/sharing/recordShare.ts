import type { Realm } from "@/common/enumType/realms";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { EntityRef } from "@/net/records/EntityRef";
import type { FeedItem } from "@/net/records/FeedItem";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { ForwardInfo } from "../forwards";

interface Details {
  share: StartedShare;
  shareType: WechatTarget;
  title: string;
  association?: EntityRef<Realm>;
}

/** Records a share without waiting for its end, because WeChat doesn't report whether the adviser has sent it. Returns who has shared. */
export function recordShare({ id }: FeedItem, { share, shareType, title, association }: Details, { name }: User): ForwardInfo | undefined {
  if (!id) return undefined;
  void share.record(shareType, {
    "respondent.realm": "CONTENT",
    "respondent.entityId": id,
    title,
    "association.realm": association?.realm,
    "association.entityId": association?.entityId,
  });
  return { userName: name };
}
