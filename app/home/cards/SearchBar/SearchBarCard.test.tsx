/*
 * Tests the dot on the bell of the search bar, which depends on the number of unread messages. The
 * replies change from unread messages to a failure and then to no data, each loaded by
 * invalidating the call.
 */
import { act, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { adviser, mockCall } from "@tests/support/screens";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { SearchBarCard } from "./SearchBarCard";

it("marks the bell while there are unread messages, and updates it", async () => {
  const load = vi.fn<typeof api.getMessageList>();
  mockCall("getMessageList", load);
  const page = cardPage({ user: adviser, token: "t" }, { dispatch: async () => [] }, "");
  const SearchBar = SearchBarCard(cardConfig({ name: "SearchBar" }), page);
  // A function, so that each check looks at the current page.
  const hasDot = () => screen.queryByLabelText("有未读消息") !== null;
  const readMessages = () => act(async () => invalidate("getMessageList"));

  load.mockResolvedValueOnce({ success: true, data: { count: 3, list: [] } });
  const { unmount } = render(<SearchBar />);
  screen.getByText("搜索产品\\保险\\事务\\活动");
  await vi.waitFor(() => expect(hasDot()).toBe(true));
  // A failed reload says nothing about the messages, so the dot stays.
  load.mockResolvedValueOnce({ success: false });
  await readMessages();
  expect(hasDot()).toBe(true);
  // A successful reply without data counts as no unread messages.
  load.mockResolvedValueOnce({ success: true });
  await readMessages();
  expect(hasDot()).toBe(false);

  unmount();
  await readMessages();
  // The first load and two updates make three. After unmounting, the card no longer listens.
  expect(load).toHaveBeenCalledTimes(3);
});
