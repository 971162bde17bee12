import type { CardAction, Registor, ShareChoice } from "./CardAction";

export interface Subscription {
  /** Resolves to the replies. Only a request for the share sheet has one. */
  dispatch(action: CardAction): Promise<ShareChoice[]>;
}

/** Returns an object that passes the requests of cards to the handlers of their page. The cards have no access to the page itself. */
export function subscription(registors: readonly Registor[] = []): Subscription {
  return {
    async dispatch(action) {
      const answers = registors.map((registor) => registor.dispatch(action));
      return Promise.all(answers.filter((answer) => answer !== undefined));
    },
  };
}
