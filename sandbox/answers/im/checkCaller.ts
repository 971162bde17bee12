import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";

/** Refuses a chat call that contains another adviser's id. */
export function checkCaller({ adviser }: RequestContext, userId: unknown): void {
  if (Number(userId) !== adviser.id) refuse("只能以自己的身份操作");
}
