import { enumType } from "@/common/enumType";
import { GlobalNotification } from "@/common/GlobalNotification";
import { api } from "./api";
import type { ApiResult } from "./call";
import type { Id } from "./records/Id";

interface Conversion {
  wechatInfoId: string;
  /** The server refuses when nobody was chosen. */
  customerId: Id | null;
}

/** Says that a visitor is this customer. Whoever shows either of them learns of it, even if the page has been left before the reply. */
export async function attachClue({ wechatInfoId, customerId }: Conversion, onAttached?: () => void): Promise<ApiResult> {
  const transformType = enumType.clueTransformType.HANDCRAFT;
  const reply = await api.mergeMarketingClue({ wechatInfoIdList: [wechatInfoId], customerId, transformType });
  if (reply.success) {
    GlobalNotification.updateInvestor("add");
    onAttached?.();
  }
  return reply;
}
