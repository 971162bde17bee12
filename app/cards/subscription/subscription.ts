import type { CardAction, Registor, ShareChoice } from "./CardAction";

export interface Subscription {
  /** Resolves to the answers, which only a request for the share sheet has. */
  dispatch(action: CardAction): Promise<ShareChoice[]>;
}

/** Joins what a page offers its cards. They never reach the page itself. */
export function subscription(registors: readonly Registor[] = []): Subscription {
  return {
    async dispatch(action) {
      const answers = registors.map((registor) => registor.dispatch(action));
      return Promise.all(answers.filter((answer) => answer !== undefined));
    },
  };
}
