/*
 * Renders the comment form with a mocked server call and follows a comment from the text field to
 * the listeners of `onPaperChange`. `saveComment` decides the reply, and `onComment` stands in for
 * the open paper. Together they show what is sent, what the paper receives, and that it receives
 * nothing if the server refuses.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { HeadlineComment } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { press, spaceOutTaps } from "@tests/support/screens";
import { onPaperChange } from "../paperChanges";
import { CommentHeadline } from "./CommentHeadline";

const saveComment = vi.fn<typeof api.saveFinanceComment>();
const onComment = vi.fn<(comment: HeadlineComment, blockId: Id) => void>();
/**
 * Removes the listener after each test. Otherwise, it would also receive the changes of later
 * tests.
 */
let stop: () => void;

beforeEach(() => {
  vi.spyOn(api, "saveFinanceComment").mockImplementation(saveComment.mockReset());
  onComment.mockClear();
  stop = onPaperChange({ REPLACE: vi.fn<() => void>(), COMMENT: onComment });
  spaceOutTaps();
});

afterEach(() => stop());

/**
 * Without an argument, the headline has no comments at all, which differs from an empty comment.
 */
const open = (comment?: string) => {
  const comments = comment === undefined ? undefined : [{ comment }];
  render(<CommentHeadline data={{ type: "FINANCE", id: "U2", items: [{ id: "I1", title: "头条", comments }] }} />);
};
const field = () => dom.getByRole<HTMLTextAreaElement>("textbox", { name: "评论" });
const save = () => press("保存");

it("keeps a refused comment, and updates the paper once one is saved", async () => {
  // The saved text ends in "。", unlike the typed one. This shows that the paper gets the server's
  // version.
  saveComment.mockResolvedValueOnce({ success: false, code: 1 }).mockResolvedValue({ success: true, param: { comment: "看好消费。" } });
  open("看好");
  dom.getByText("2/500");
  fireEvent.change(field(), { target: { value: "看好消费" } });
  await save();
  dom.getByText("添加评论失败");
  expect(field().value).toBe("看好消费");
  expect(onComment).not.toHaveBeenCalled();
  await save();
  expect(saveComment.mock.lastCall).toEqual([expect.objectContaining({ itemId: "I1", comment: "看好消费" })]);
  expect(onComment.mock.calls).toEqual([[{ comment: "看好消费。" }, "U2"]]);
});

it("saves an emptied comment", async () => {
  // This reply carries no comment, so the paper must get the typed text, even though it is empty.
  saveComment.mockResolvedValue({ success: true });
  open("看好");
  fireEvent.change(field(), { target: { value: "" } });
  await save();
  expect(onComment.mock.calls).toEqual([[{ comment: "" }, "U2"]]);
});

it("reports a lost reply instead of a refusal, because the comment may have been saved", async () => {
  // The reply's own message must appear here in place of the general "添加评论失败".
  const lost = { success: false, msg: "未收到结果", unsaved: "maybe" };
  saveComment.mockResolvedValueOnce(lost);
  open("看好");
  await save();
  dom.getByText("未收到结果");
  expect(field().value).toBe("看好");
});
