import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";

/** The calls of the chats tell who sends them. Nobody acts in another's name. */
export function checkCaller({ adviser }: RequestContext, userId: unknown): void {
  if (Number(userId) !== adviser.id) refuse("只能以自己的身份操作");
}
