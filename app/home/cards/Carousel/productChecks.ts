import { api } from "@/common";
import { WITHDRAWN } from "@/net/calls/products";
import { isReplyLost, normalizeReply, type AnyReply } from "@/net/normalizeReply";
import type { Id } from "@/net/records/Id";

/** The `releaseStatus` of a product that is available. */
const RELEASED = 1;

type Check = (id: Id, entId: number) => Promise<string | undefined>;

/** Functions that check whether a product is available. They return the reason if it isn't. */
export const productChecks = {
  newTemplate: async (id) => refusalIn(await api.getProductPage({ id })),
  olderTemplate: async (id) => refusalIn(await api.getProductDetail({ id })),
  insurance: async (productId, entId) => refusalIn(await api.getInsProductDetail({ productId, entId, onSale: true })),

  async ownLayout(id) {
    const visible = await api.getProductVisibleStatus(String(id));
    if (!visible.success || !visible.data) return (isReplyLost(visible) && visible.msg) || "产品不可见";
    const { success, data, msg } = await api.getAppProductDetailTogether(String(id));
    if (!success || !data) return msg || UNKNOWN;
    return data.releaseStatus === RELEASED ? undefined : "产品已下架";
  },
} satisfies Record<string, Check>;

const UNKNOWN = "获取产品信息失败";

function refusalIn(reply: AnyReply): string | undefined {
  const { success, code, msg } = normalizeReply(reply);
  if (success) return undefined;
  return code === WITHDRAWN ? "产品已下架" : msg || UNKNOWN;
}
