import { enumType } from "@/common/enumType";
import { byCode } from "@/common/enumType/byCode";
import type { NoticeSource } from "@/common/enumType/messages";
import { asId, asString } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { activityTarget } from "./activityTarget";
import { articleTarget } from "./articleTarget";
import { educationTarget } from "./educationTarget";
import { liveShowTarget } from "./liveShowTarget";

const { noticeSource } = enumType;

/** The content that a customer has read before asking for a consultation. All fields are external data and may have any type. */
type ContentRef = { objId?: unknown; ieType?: unknown; subscribeCategory?: unknown };

type Target = (content: ContentRef, context: SignedIn) => ScreenToOpen | undefined;

/**
 * The screens for the content, by its source. There are none for business cards (`financial`) and products (`service`),
 * because messages and notices open them in different ways.
 */
export const consultedContent = byCode<Readonly<Record<NoticeSource, Target | undefined>>>({
  [noticeSource.financial]: undefined,
  [noticeSource.service]: undefined,
  [noticeSource.activity]: ({ objId: no }, context) => activityTarget({ no }, context),
  [noticeSource.cotent]: ({ objId: id, subscribeCategory }, context) =>
    articleTarget({ id, subscribeCategory: asString(subscribeCategory) }, context),
  [noticeSource.education]: ({ objId: id, ieType: type }) => educationTarget({ id, type }),
  [noticeSource.headline]: ({ objId }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id: asId(objId) }),
  [noticeSource.helper]: ({ objId }) => screenToOpen(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id: asId(objId) } }),
  [noticeSource.liveShow]: ({ objId }) => liveShowTarget(objId),
});
