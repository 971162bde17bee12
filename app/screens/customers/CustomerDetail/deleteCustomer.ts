import { api, GlobalNotification } from "@/common";
import { inOwnWords } from "@/net/inOwnWords";
import type { ByValue } from "@/net/records/Id";
import { telling } from "@/net/telling";

export const deleteCustomer = telling(
  async (customer: ByValue) => inOwnWords(await api.deleteConsumer(customer), "删除失败"),
  () => GlobalNotification.updateInvestor("delete"),
);
