/*
 * Checks for which users the team picture appears and where it leads, with a mocked dispatcher.
 * Flags are given as numbers and as booleans, since the card only tests whether they are truthy.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { screenName } from "@/common";
import type { User } from "@/common/User";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { GroupCard } from "./GroupCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);

/**
 * The configured link leads to the posters on purpose, to prove that it is ignored. Renders add up
 * within a test, so the two hidden cards must come before the visible one.
 */
function show(user: Partial<User>) {
  const page = cardPage({ user: user as User, token: "t" }, { dispatch }, "https://pictures.example");
  const Group = GroupCard(cardConfig({ name: "Group", config: { cover: "/team.png", action: "action://poster/list" } }), page);
  render(<Group />);
}

it("opens the team for managers, and is hidden for all others", async () => {
  show({ manager: 0 });
  // A manager who is independent doesn't see the card either.
  show({ manager: true, independent: 1 });
  expect(screen.queryByRole("button")).toBeNull();
  show({ manager: 1, independent: false });
  fireEvent.click(screen.getByRole("button", { name: "我的团队" }));
  const data = expect.objectContaining({ screen: screenName.TEAM_NEW });
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "PUSH_MODAL", data }));
});
