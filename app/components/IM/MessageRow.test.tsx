import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { MessageRow } from "./MessageRow";

const heard = vi.fn<(what: string, message?: unknown) => void>();
const hears = (what: string) => (message: unknown) => heard(what, message);
const callbacks = {
  onMsgClick: hears("row"),
  onAvatarClick: hears("avatar"),
  onMsgContentClick: hears("content"),
  onMsgContentLongClick: hears("held"),
  onStatusViewClick: hears("state"),
  onLinkTextClick: hears("link"),
  onActionEventClick: hears("action"),
};

const message = (msgText: string, more: Partial<ChatMessage> = {}) => (
  <MessageRow
    message={{ id: "1", systemNotify: "normal", msgText, ...more }}
    {...callbacks}
    showUserName
    avatarContent={() => <img alt="头像" />}
  />
);
const whatWasHeard = () => heard.mock.calls.splice(0).map(([what]) => what);

beforeEach(() => heard.mockClear());

it("answers a press by the innermost thing that was pressed", () => {
  const { container } = render(message("见https://a.cn/b。", { status: "send_failed" }));
  fireEvent.click(screen.getByText("见", { exact: false }));
  expect(heard).toHaveBeenCalledWith("content", expect.objectContaining({ id: "1", msgText: "见https://a.cn/b。" }));
  fireEvent.click(screen.getByRole("link"));
  expect(heard).toHaveBeenLastCalledWith("link", "https://a.cn/b");
  fireEvent.click(screen.getByAltText("头像"));
  fireEvent.click(screen.getByText("消息发送失败"));
  fireEvent.click(container.firstElementChild!);
  expect(whatWasHeard()).toEqual(["content", "link", "avatar", "state", "row"]);
});

it("opens no link when it is held, and tells the row nothing of it", () => {
  vi.useFakeTimers();
  render(message("https://a.cn/b"));
  const link = screen.getByRole("link");
  fireEvent.pointerDown(link);
  vi.advanceTimersByTime(600);
  fireEvent.pointerUp(link);
  fireEvent.click(link);
  expect(whatWasHeard()).toEqual(["held"]);
  fireEvent.pointerDown(link);
  fireEvent.pointerUp(link);
  fireEvent.click(link);
  expect(whatWasHeard()).toEqual(["link"]);
});

it("shows a text from outside as the text that it is", () => {
  const text = "<img src=x onerror=alert(1)> [微笑]";
  render(message(text));
  expect(screen.getByText(/<img src=x onerror=alert\(1\)>/)).toBeTruthy();
  expect(screen.getAllByRole("img").map((picture) => picture.getAttribute("alt"))).toEqual(["头像", "[微笑]"]);
});

it("shows a picture from the web in its small size, and one of the phone from where it lies", () => {
  const shown = () => screen.getByRole("button", { name: "查看图片" }).querySelector("img")?.getAttribute("src");
  const { rerender } = render(message("[!https://oss.example/im/1.png]"));
  expect(shown()).toMatch(/^https:\/\/oss\.example\/im\/1\.png\?x-oss-process=image\/resize,/);
  fireEvent.click(screen.getByRole("button"));
  expect(whatWasHeard()).toEqual(["content"]);

  rerender(message("[!blob:1]", { imageUploadStatus: "failed" }));
  expect(shown()).toBe("blob:1");
  expect(screen.getByAltText("图片上传失败")).toBeTruthy();
});

it("shows a picture that comes by its address whole, with nothing beside it to read or to press", () => {
  const mediaPath = "https://oss.example/im/1.png";
  const { container } = render(message("", { msgType: "image", mediaPath, fromNick: "海阔天空", createTime: "2026-01-10 09:05:00" }));
  fireEvent.click(screen.getByAltText("图片"));
  expect(whatWasHeard()).toEqual([]);
  expect(container.textContent).toBe("");
});

it("names who wrote, where it is asked to, and leads on from a notice", () => {
  const { rerender } = render(message("好", { fromNick: "" }));
  expect(screen.getByText("-")).toBeTruthy();
  rerender(message("快去看看[查看](action://customer/list)", { systemNotify: "system" }));
  fireEvent.click(screen.getByRole("button", { name: "查看" }));
  expect(heard).toHaveBeenLastCalledWith("action", { type: "action", title: "查看", action: "action://customer/list" });
});
