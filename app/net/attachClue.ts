import { enumType } from "@/common/enumType";
import { GlobalNotification } from "@/common/GlobalNotification";
import { api } from "./api";
import type { Id } from "./records/Id";
import { telling } from "./telling";

interface Conversion {
  wechatInfoId: string;
  /** The server refuses when nobody was chosen. */
  customerId: Id | null;
}

/** Says that a visitor is this customer. */
export const attachClue = telling(
  ({ wechatInfoId, customerId }: Conversion) =>
    api.mergeMarketingClue({ wechatInfoIdList: [wechatInfoId], customerId, transformType: enumType.clueTransformType.HANDCRAFT }),
  () => GlobalNotification.updateInvestor("add"),
);
