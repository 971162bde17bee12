import { act, render } from "@testing-library/react";
import { createRef } from "react";
import type { CardAction } from "@/cards/subscription/CardAction";
import { subscription } from "@/cards/subscription/subscription";
import type { User } from "@/common/User";
import type { CardConfig } from "./CardConfig";
import type { CardFactory, CardHandle } from "./CardFactory";
import { cardPage } from "./CardPage";

export const context = { user: { id: 101, entId: 11 } as User, token: "a token" };

/** Renders a single card in a test, and records its requests to the page. */
export function renderCard(factory: CardFactory, config: Partial<CardConfig> & { _name: string }) {
  const requests: CardAction[] = [];
  const page = cardPage(context, subscription([{ dispatch: (action) => void requests.push(action) }]), "https://assets");
  const Card = factory({ isAdShow: false, ...config }, page);
  const handle = createRef<CardHandle>();
  const view = render(<Card ref={handle} />);
  return {
    ...view,
    refresh: () => act(async () => void (await handle.current!.refresh())),
    /** Returns the opened screens with their parameters. */
    opened: () => requests.flatMap((action) => (action.type === "PUSH_MODAL" ? [[action.data.screen, action.data.props] as const] : [])),
    messages: () =>
      requests.flatMap((action) => (action.type === "SHOW_TOAST" || action.type === "SHOW_LOAD_ERROR" ? [action.data.msg] : [])),
  };
}
