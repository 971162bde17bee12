/*
 * Renders single chat rows, presses their parts and checks which callbacks ran and what was drawn.
 * The callbacks share the mock `recorded`, so a test sees their order, and also that no further
 * one ran. `takeRecordedNames` hands over the names so far and starts anew.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { MessageRow } from "./MessageRow";

const recorded = vi.fn<(what: string, message?: unknown) => void>();
/**
 * Puts a name before the argument that the row passes: `onAvatarClick(row)` arrives as
 * `recorded("avatar", row)`.
 */
const record = (what: string) => (message: unknown) => recorded(what, message);
const callbacks = {
  onMsgClick: record("row"),
  onAvatarClick: record("avatar"),
  onMsgContentClick: record("content"),
  onMsgContentLongClick: record("held"),
  onStatusViewClick: record("state"),
  onLinkTextClick: record("link"),
  onActionEventClick: record("action"),
};

const message = (msgText: string, more: Partial<ChatMessage> = {}) => (
  <MessageRow
    message={{ id: "1", systemNotify: "normal", msgText, ...more }}
    {...callbacks}
    showUserName
    avatarContent={() => <img alt="头像" />}
  />
);
/**
 * `splice(0)` also empties the mock, so the next check sees only later calls.
 */
const takeRecordedNames = () => recorded.mock.calls.splice(0).map(([what]) => what);

beforeEach(() => recorded.mockClear());

it("calls only the callback of the innermost element that was pressed", () => {
  const { container } = render(message("见https://a.cn/b。", { status: "send_failed" }));
  // The element's own text is "见。", without that of the link inside, so an exact search for "见"
  // would find nothing.
  fireEvent.click(screen.getByText("见", { exact: false }));
  expect(recorded).toHaveBeenCalledWith("content", expect.objectContaining({ id: "1", msgText: "见https://a.cn/b。" }));
  fireEvent.click(screen.getByRole("link"));
  expect(recorded).toHaveBeenLastCalledWith("link", "https://a.cn/b");
  fireEvent.click(screen.getByAltText("头像"));
  fireEvent.click(screen.getByText("消息发送失败"));
  // Hits the outermost element directly. The clicks on the parts inside must not have reached it.
  fireEvent.click(container.firstElementChild!);
  expect(takeRecordedNames()).toEqual(["content", "link", "avatar", "state", "row"]);
});

it("reports a long press on a link only once, and doesn't open the link", () => {
  vi.useFakeTimers();
  render(message("https://a.cn/b"));
  const link = screen.getByRole("link");
  fireEvent.pointerDown(link);
  vi.advanceTimersByTime(600);
  fireEvent.pointerUp(link);
  // A click follows the release, as in a browser. `PressArea` stops it in the capture phase,
  // before the link's own handler runs.
  fireEvent.click(link);
  expect(takeRecordedNames()).toEqual(["held"]);
  // A short press must work again afterwards, so the long one may leave nothing behind.
  fireEvent.pointerDown(link);
  fireEvent.pointerUp(link);
  fireEvent.click(link);
  expect(takeRecordedNames()).toEqual(["link"]);
});

it("shows HTML in a message as text", () => {
  const text = "<img src=x onerror=alert(1)> [微笑]";
  render(message(text));
  expect(screen.getByText(/<img src=x onerror=alert\(1\)>/)).toBeTruthy();
  // If the HTML were parsed, its `img` would be a third entry here.
  expect(screen.getAllByRole("img").map((picture) => picture.getAttribute("alt"))).toEqual(["头像", "[微笑]"]);
});

it("loads a small version of a picture from the web, and the original of one on the phone", () => {
  const shown = () => screen.getByRole("button", { name: "查看图片" }).querySelector("img")?.getAttribute("src");
  const { rerender } = render(message("[!https://oss.example/im/1.png]"));
  expect(shown()).toMatch(/^https:\/\/oss\.example\/im\/1\.png\?x-oss-process=image\/resize,/);
  // The button has no handler of its own. The click rises to the content area around it.
  fireEvent.click(screen.getByRole("button"));
  expect(takeRecordedNames()).toEqual(["content"]);

  rerender(message("[!blob:1]", { imageUploadStatus: "failed" }));
  // Only web addresses get the resize parameter. Any other address must reach the `img` unchanged.
  expect(shown()).toBe("blob:1");
  expect(screen.getByAltText("图片上传失败")).toBeTruthy();
});

it("shows an image message without text, and without reacting to presses", () => {
  const mediaPath = "https://oss.example/im/1.png";
  // With a name and a time given, an empty `textContent` proves that both are left out.
  const { container } = render(message("", { msgType: "image", mediaPath, fromNick: "海阔天空", createTime: "2026-01-10 09:05:00" }));
  fireEvent.click(screen.getByAltText("图片"));
  expect(takeRecordedNames()).toEqual([]);
  expect(container.textContent).toBe("");
});

it("shows the author's name if requested, and reports presses on the link in a notice", () => {
  const { rerender } = render(message("好", { fromNick: "" }));
  expect(screen.getByText("-")).toBeTruthy();
  rerender(message("快去看看[查看](action://customer/list)", { systemNotify: "system" }));
  fireEvent.click(screen.getByRole("button", { name: "查看" }));
  expect(recorded).toHaveBeenLastCalledWith("action", { type: "action", title: "查看", action: "action://customer/list" });
});
