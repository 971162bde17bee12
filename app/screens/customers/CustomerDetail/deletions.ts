import { api, GlobalNotification } from "@/common";
import type { ByValue } from "@/net/records/Id";
import { telling } from "@/net/telling";

const refusal = "删除失败";

export const deleteCustomer = telling(
  async (customer: ByValue) => ({ success: (await api.deleteConsumer(customer)).success, msg: refusal }),
  () => GlobalNotification.updateInvestor("delete"),
);

export async function deleteTalk(talk: ByValue) {
  const { success, msg } = await api.deleteComRecord(talk);
  return { success, msg: msg || refusal };
}
