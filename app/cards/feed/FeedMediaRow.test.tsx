/*
 * Renders the row against spied platform calls and checks both ends of loading: a course whose
 * title becomes a button, and a live show whose failed reply leaves nothing on the page.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import { adviser } from "@tests/support/screens";
import { FeedMediaRow } from "./FeedMediaRow";

const context = { user: adviser };
const article: FeedItem = { id: 1, media: "TEACH", mediaId: 71 };

it("shows the title of its content, and passes the content on", async () => {
  const loadCourse = vi.spyOn(api, "investorEducationDetailFromCenter");
  loadCourse.mockResolvedValue({ success: true, data: { id: 71, title: "资产配置十讲", type: "TOPIC" } });
  const onPress = vi.fn<(content: FeedItem) => void>();
  render(<FeedMediaRow article={article} context={context} onPress={onPress} />);
  fireEvent.click(await dom.findByRole("button", { name: "资产配置十讲" }));
  // The pressed content is the entry merged with the reply: `courseId` is the reply's id 71, and
  // `avatar` is empty because the reply names no picture.
  expect(onPress).toHaveBeenCalledWith({ ...article, title: "资产配置十讲", type: "TOPIC", courseId: 71, avatar: [] });
  expect(loadCourse).toHaveBeenCalledWith({ entId: 11, courseId: 71 });
});

it("takes no space if the content can't be loaded", async () => {
  vi.spyOn(api, "liveContentGet").mockResolvedValue({ success: false });
  const { container } = render(<FeedMediaRow article={{ ...article, media: "LIVE" }} context={context} onPress={() => {}} />);
  // While the reply is pending, the row renders an empty placeholder, so the check has to wait.
  await vi.waitFor(() => expect(container.innerHTML).toBe(""));
});
