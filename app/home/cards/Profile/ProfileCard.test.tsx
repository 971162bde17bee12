/*
 * Tests which details of the adviser the profile card shows, and when a press opens the settings.
 * The helper builds a real page around a mocked dispatch, so a press is seen as the action that
 * arrives there.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { global, screenName } from "@/common";
import type { User } from "@/common/User";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { ProfileCard } from "./ProfileCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);

function show(user: Partial<User>) {
  const page = cardPage({ user: { ...adviser, ...user }, token: "t" }, { dispatch }, "https://pictures.example");
  const Profile = ProfileCard(cardConfig({ name: "Profile" }), page);
  render(<Profile />);
  return screen.getByRole("button");
}

// The dot appears only between two texts. In the last case, independent hides a position that is
// present.
it.each([
  [{ positionName: "顾问", deptName: "上海一部" }, "林晓峰顾问·上海一部个人中心"],
  [{ positionName: "", deptName: "上海一部" }, "林晓峰上海一部个人中心"],
  [{}, "林晓峰个人中心"],
  [{ positionName: "顾问", independent: 1 }, "林晓峰个人中心"],
])("shows the adviser of %j", (user, text) => {
  expect(show(user).textContent).toBe(text);
});

it("opens the adviser's settings, but not while the app is in review", async () => {
  fireEvent.click(show({}));
  const opening = { type: "PUSH_MODAL", data: expect.objectContaining({ screen: screenName.USER_PROFILE }) };
  expect(dispatch).toHaveBeenCalledExactlyOnceWith(opening);
  // Removes the first card, as getByRole fails if it finds two buttons.
  cleanup();
  global.appUserConfig = { isSubmissionState: true };
  fireEvent.click(show({}));
  // Still the one call from the first press, so the second press did nothing.
  expect(dispatch).toHaveBeenCalledOnce();
});
