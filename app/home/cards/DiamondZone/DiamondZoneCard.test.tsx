/*
 * Renders the card on a page object built by the engine and checks its entries, badges and links.
 * The dispatcher, the unread count and the request for news are mocks, while the filtering and
 * arranging of the apps really run. Permissions are read from `global.appUserConfig`, which is
 * emptied before each test, so a test enables an app by replacing that object and rendering again.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { api, global, screenName } from "@/common";
import * as chat from "@/native/chat/countUnread";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import type { CardHandle } from "../../engine/CardFactory";
import { cardPage } from "../../engine/CardPage";
import { DiamondZoneCard } from "./DiamondZoneCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);
const page = cardPage({ user: { ...adviser, independent: 0 }, token: "t" }, { dispatch }, "https://pictures.example");

const app = (title: string, path: string) => ({ title, icon: `/${title}.png`, action: `action://${path}` });
const apps = [app("消息", "conversation/list"), app("达人榜", "market/talent/list"), app("海报", "poster/list")];
/**
 * Each call builds a new component type, so React replaces the whole card when a test switches
 * from one result to another.
 */
const zone = (config: Record<string, unknown>) => DiamondZoneCard(cardConfig({ name: "DiamondZone", config }), page);

const titles = () => screen.getAllByRole("button").map((button) => button.textContent);

beforeEach(() => {
  global.appUserConfig = {};
  // Above 99, so that the badge has to shorten it to 99+.
  vi.spyOn(chat, "countUnread").mockResolvedValue(120);
  vi.spyOn(api, "getRankMessageNews").mockResolvedValue({ success: true, param: true });
});

it("shows the permitted apps at once, and others as soon as they are enabled", async () => {
  // Campaign icons belong to cells, not to configured apps. 消息 is filtered out first, so /red.png
  // lands on 达人榜, and the empty second icon falls back to the one of 海报.
  const Zone = zone({ apps, activityContent: { icons: ["/red.png", ""] } });
  const { rerender, container } = render(<Zone />);
  expect(titles()).toEqual(["达人榜", "海报", "全部应用"]);
  const icons = [...container.querySelectorAll("img")].map((icon) => icon.getAttribute("src"));
  expect(icons.slice(0, 2)).toEqual(["https://pictures.example/red.png", "https://pictures.example/海报.png"]);

  global.appUserConfig = { showIm: true };
  rerender(<Zone />);
  await screen.findByText("99+");
  expect(titles()).toEqual(["99+消息", "达人榜", "海报", "全部应用"]);
});

it("loads the news of the talents at each refresh of the page", async () => {
  const Zone = zone({ apps });
  const ref = createRef<CardHandle>();
  render(<Zone ref={ref} />);
  await screen.findByLabelText("有新动态");
  await act(() => ref.current!.refresh());
  // One request comes from mounting, the other from the refresh.
  expect(api.getRankMessageNews).toHaveBeenCalledTimes(2);
});

it("opens the pressed app, and draws nothing without entries", async () => {
  const Zone = zone({ apps });
  const { rerender, container } = render(<Zone />);
  fireEvent.click(screen.getByRole("button", { name: "全部应用" }));
  const data = { screen: screenName.APPLICATIONS, props: { context: page.context, title: "全部应用" } };
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "PUSH_MODAL", data }));
  // Without configured apps the card stops before arrangeApps, which would otherwise add 全部应用 even
  // to an empty list.
  const Empty = zone({ apps: [] });
  rerender(<Empty />);
  expect(container.textContent).toBe("");
});
