import type { customers as calls } from "@/net/calls/customers";
import { answersFor } from "./answersFor";

export const customers = answersFor<typeof calls>({
  getCustomerChannel: (_sent, { state }) => state.customerSources,
});
