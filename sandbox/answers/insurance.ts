import type { insurance as calls } from "@/net/calls/insurance";
import { answersFor } from "./answersFor";

export const insurance = answersFor<typeof calls>({
  isAreaOpenIns: () => true,
  insSupportFerno: () => 1,
});
