/*
 * Renders the grid on a page object built by the engine and checks which apps appear, what a press
 * does and how a refresh changes both apps and badges. Permissions come from
 * `global.appUserConfig`, which is emptied before each test. The dispatcher is shared by the
 * tests, so its calls are cleared as well.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { api, global, screenName, track } from "@/common";
import * as chat from "@/native/chat/countUnread";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import type { CardHandle } from "../../engine/CardFactory";
import { cardPage } from "../../engine/CardPage";
import { GridCard } from "./GridCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);
const page = cardPage({ user: { ...adviser, independent: 0 }, token: "t" }, { dispatch }, "https://pictures.example");

const app = (title: string, path: string) => ({ title, icon: `/${title}.png`, action: path && `action://${path}` });
const grid = (apps: object[]) => GridCard(cardConfig({ name: "Grid", config: { apps } }), page);

beforeEach(() => {
  dispatch.mockClear();
  global.appUserConfig = {};
});

it("shows only the permitted apps, and counts positions without the others", async () => {
  const point = vi.spyOn(track, "point");
  // 会话 needs `showIm` and is hidden, so 消息 is reported at position 1, although it is third in the
  // configuration.
  const Grid = grid([app("会话", "conversation/list"), app("说明", ""), app("消息", "message/list")]);
  render(<Grid />);
  expect(screen.getAllByRole("button").map(({ textContent }) => textContent)).toEqual(["说明", "消息"]);

  fireEvent.click(screen.getByRole("button", { name: "说明" }));
  // An app without a link is shown, but pressing it must leave no event.
  expect(point).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "消息" }));
  expect(point).toHaveBeenCalledWith(expect.objectContaining({ title: "消息", position: 1 }));
  const data = expect.objectContaining({ screen: screenName.MESSAGELIST });
  // Waits, since the dispatch needn't happen within the click itself.
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "PUSH_MODAL", data }));
});

it("updates the permitted apps and their news when the page is refreshed", async () => {
  // The smallest count that the badge shortens to 99+.
  vi.spyOn(chat, "countUnread").mockResolvedValue(100);
  const news = vi.spyOn(api, "getRankMessageNews").mockResolvedValue({ success: true, param: true });
  const Grid = grid([app("会话", "conversation/list"), app("达人榜", "market/talent/list")]);
  const ref = createRef<CardHandle>();
  render(<Grid ref={ref} />);
  await screen.findByLabelText("有新动态");
  expect(screen.queryByRole("button", { name: "会话" })).toBeNull();

  global.appUserConfig = { showIm: true };
  // No rerender is needed here: the refresh changes the card's state, and the new render reads the
  // permissions again.
  await act(() => ref.current!.refresh());
  await screen.findByLabelText("99+条未读");
  expect(screen.getByRole("button", { name: "会话" })).toBeDefined();
  // 达人榜 keeps its key when 会话 appears before it, so the second request is due to the refresh and
  // not to a new mount.
  expect(news).toHaveBeenCalledTimes(2);
});
