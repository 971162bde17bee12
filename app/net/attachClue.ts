import { enumType } from "@/common/enumType";
import { api } from "./api";
import type { Id } from "./records/Id";

interface Conversion {
  wechatInfoId: string;
  /** Null if no customer was chosen. The server then refuses the call. */
  customerId: Id | null;
}

/** Merges a visitor into a customer. */
export const attachClue = ({ wechatInfoId, customerId }: Conversion) =>
  api.mergeMarketingClue({ wechatInfoIdList: [wechatInfoId], customerId, transformType: enumType.clueTransformType.HANDCRAFT });
