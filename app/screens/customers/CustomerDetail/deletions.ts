import { api, GlobalNotification } from "@/common";
import type { ByValue } from "@/net/records/Id";

const refusal = "删除失败";

/** Whoever lists customers hears of it, also when the page was left meanwhile. */
export async function deleteCustomer(customer: ByValue) {
  const { success } = await api.deleteConsumer(customer);
  if (success) GlobalNotification.updateInvestor("delete");
  return { success, msg: refusal };
}

export async function deleteTalk(talk: ByValue) {
  const { success, msg } = await api.deleteComRecord(talk);
  return { success, msg: msg || refusal };
}
