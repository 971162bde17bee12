import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { screenName, track } from "@/common";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { CubeCard } from "./CubeCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);
const page = cardPage({ user: adviser, token: "t" }, { dispatch }, "https://pictures.example");

const covers = ["education/list", "card/detail", "nowhere", "market/list", "poster/list"].map((path, index) => ({
  cover: `/${index}.png`,
  action: `action://${path}`,
}));

it("names each picture after its target, and opens it", async () => {
  const point = vi.spyOn(track, "point");
  const Cube = CubeCard(cardConfig({ name: "Cube", config: { template: "template1", covers } }), page);
  render(<Cube />);
  expect(screen.getAllByRole("button").map((cover) => cover.getAttribute("aria-label"))).toEqual(["财商Club", "智能名片", "推荐内容3"]);
  fireEvent.click(screen.getByRole("button", { name: "智能名片" }));
  expect(point).toHaveBeenCalledWith(expect.objectContaining({ action: "action://card/detail", position: 1 }));
  const data = expect.objectContaining({ screen: screenName.LEADS_CARD });
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "PUSH_MODAL", data }));
});

it("shows up to four pictures if the template is unknown", () => {
  const Cube = CubeCard(cardConfig({ name: "Cube", config: { template: "constructor", covers } }), page);
  render(<Cube />);
  expect(screen.getAllByRole("button")).toHaveLength(4);
});
