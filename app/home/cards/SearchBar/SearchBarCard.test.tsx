import { act, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, GlobalNotification } from "@/common";
import { adviser } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { SearchBarCard } from "./SearchBarCard";

it("marks the bell while messages are unread, and asks again when the message centre closes", async () => {
  const asked = vi.spyOn(api, "getMessageList");
  const page = cardPage({ user: adviser, token: "t" }, { dispatch: async () => [] }, "");
  const SearchBar = SearchBarCard(cardConfig({ name: "SearchBar" }), page);
  const hasDot = () => screen.queryByLabelText("有未读消息") !== null;
  const closeMessages = () => act(async () => GlobalNotification.updateReceiveMessageListeners());

  asked.mockResolvedValueOnce({ success: true, data: { count: 3, list: [] } });
  const { unmount } = render(<SearchBar />);
  screen.getByText("搜索产品\\保险\\事务\\活动");
  await vi.waitFor(() => expect(hasDot()).toBe(true));
  asked.mockResolvedValueOnce({ success: false });
  await closeMessages();
  expect(hasDot()).toBe(true);
  asked.mockResolvedValueOnce({ success: true });
  await closeMessages();
  expect(hasDot()).toBe(false);

  unmount();
  await closeMessages();
  expect(asked).toHaveBeenCalledTimes(3);
});
