import { api, GlobalNotification } from "@/common";
import { inOwnWords } from "@/net/inOwnWords";
import { orSay } from "@/net/orSay";
import type { ByValue } from "@/net/records/Id";
import { telling } from "@/net/telling";

const refusal = "删除失败";

export const deleteCustomer = telling(
  async (customer: ByValue) => inOwnWords(await api.deleteConsumer(customer), refusal),
  () => GlobalNotification.updateInvestor("delete"),
);

export const deleteTalk = telling(
  (talk: ByValue) => orSay(api.deleteComRecord, refusal)(talk),
  () => GlobalNotification.updateInvestorTracking(),
);
