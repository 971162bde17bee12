/*
 * Tests the whole chat window from outside: through its handle, its text field and its buttons.
 * `open` renders it and returns the handle, `type` replaces the text in the field, and `shown`
 * reads the visible messages in page order. Calls on the handle change React state, so they run
 * inside `act`, and the page is checked after it.
 */
import { act, createEvent, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { ZVIMUI, type ZVIMUIHandle, type ZVIMUIProps } from "./ZVIMUI";

/**
 * The default text contains the id, so `shown` tells which messages are there and in which order.
 */
const message = (id: string, more?: Partial<ChatMessage>): ChatMessage => ({ id, systemNotify: "normal", msgText: `消息${id}`, ...more });

const open = (props: ZVIMUIProps = {}) => {
  const chat = createRef<ZVIMUIHandle>();
  render(<ZVIMUI ref={chat} user={{ id: 101 }} {...props} />);
  return chat.current!;
};
const field = () => screen.getByLabelText<HTMLTextAreaElement>("消息");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * `\w` matches no Chinese character, so the label "消息发送失败" of a failed message isn't counted as a
 * message.
 */
const shown = () => screen.queryAllByText(/^消息\w/).map(({ textContent }) => textContent);

it("adds, updates, sorts and removes messages", () => {
  const chat = open({ initialMessages: [message("3"), message("4")] });
  // The four calls run before the next check of the page, and build on each other: "5" is removed
  // right after it was appended.
  act(() => {
    chat.insertMessagesToTop([message("1"), message("2")]);
    chat.appendMessages([message("5"), message("6")]);
    chat.updateMessage(message("4", { msgText: "消息4b", status: "send_failed" }));
    chat.removeMessage({ id: "5" });
  });
  expect(shown()).toEqual(["消息1", "消息2", "消息3", "消息4b", "消息6"]);
  expect(screen.getByText("消息发送失败")).toBeTruthy();
  // Only the ids matter for sorting, so the entries need no other fields.
  act(() => chat.sortMessages(["2", "1", "3", "6", "4"].map((id) => ({ id }))));
  expect(shown()).toEqual(["消息2", "消息1", "消息3", "消息6", "消息4b"]);

  // Ids that aren't in the list must neither add a row nor remove one.
  act(() => {
    chat.updateMessage(message("unknown"));
    chat.removeMessage({ id: "unknown" });
  });
  expect(shown()).toHaveLength(5);
  act(() => chat.removeAllMessage());
  expect(shown()).toEqual([]);
});

it("draws notices and custom rows, and nothing for an unknown type", () => {
  const onActionEventClick = vi.fn<() => void>();
  const notice = message("1", { systemNotify: "system", msgText: "对方还不是您的客户[去添加](action://customer/add)" });
  // The first is drawn by `renderRow`. The second has a `systemNotify` that is neither "system"
  // nor "normal", so its row is an empty `div`.
  const others = [message("2", { msgType: "image" }), message("3", { systemNotify: "later" })];
  open({
    initialMessages: [notice, ...others],
    // Gives `false` for the other messages, so they get their usual row.
    renderRow: ({ msgType }) => msgType === "image" && <p>图片</p>,
    onActionEventClick,
  });
  fireEvent.click(screen.getByText("去添加"));
  expect(onActionEventClick).toHaveBeenCalledWith({ type: "action", title: "去添加", action: "action://customer/add" });
  expect(screen.getByText("图片")).toBeTruthy();
  expect(shown()).toEqual([]);
});

it("sends the typed text unchanged, and keeps the keyboard open", () => {
  const onSendText = vi.fn<(text: string) => void>();
  const onAddClick = vi.fn<() => void>();
  // The clock stands still at 1000, so 0 ms lie between the last press on 发送 and the one on 更多.
  vi.spyOn(performance, "now").mockReturnValue(1000);
  open({ onSendText, onAddClick });
  expect(screen.queryByText("发送")).toBeNull();
  type(" 您好 ");
  const send = screen.getByText("发送");
  // The event is created separately, because its `defaultPrevented` is read after it was fired. A
  // prevented `mousedown` leaves the focus in the field.
  const press = createEvent.mouseDown(send);
  fireEvent(send, press);
  expect(press.defaultPrevented).toBe(true);
  fireEvent.click(send);
  // Sending has emptied the field and removed 发送. New text brings it back, and a second message
  // must go through although no time has passed.
  type("在吗");
  fireEvent.click(screen.getByText("发送"));
  expect(onSendText.mock.calls).toEqual([[" 您好 "], ["在吗"]]);
  expect(field().value).toBe("");

  // The second of two quick taps hits the button that has replaced 发送.
  fireEvent.click(screen.getByLabelText("更多"));
  expect(onAddClick).not.toHaveBeenCalled();
});

it("appends emoticons, and deletes each as a whole", () => {
  const onSendText = vi.fn<(text: string) => void>();
  const chat = open({ onSendText });
  type("好");
  act(() => {
    chat.inputView.pushEmotions("[微笑]");
    chat.inputView.pushEmotions("[强]");
    chat.inputView.onDeleteClick();
  });
  expect(field().value).toBe("好[微笑]");
  act(() => chat.sendText());
  // The field is empty by now, so this call sends nothing.
  act(() => chat.sendText());
  expect(onSendText.mock.calls).toEqual([["好[微笑]"]]);
});

it("accepts emoticons beyond the limit for typing, up to the platform's limit", () => {
  const chat = open();
  type("好".repeat(3990));
  act(() => {
    // Each emoticon has 4 characters: 3990 + 2 × 4 = 3998 still fits, while a third would make
    // 4002. The calls share one `act`, so each must count the text added just before it.
    for (let count = 0; count < 5; count++) chat.inputView.pushEmotions("[微笑]");
  });
  expect(field().value).toBe(`${"好".repeat(3990)}[微笑][微笑]`);
});

it("scrolls to an emoticon that was added to a long text, also while the field has the focus", () => {
  const chat = open();
  act(() => field().focus());
  type("您好\n".repeat(9));
  const box = field().closest("label")!.firstElementChild!;
  // Sets the height of the content by hand. A `scrollTop` of the same value then means that the
  // box was scrolled to its end.
  vi.spyOn(box, "scrollHeight", "get").mockReturnValue(220);
  act(() => chat.inputView.pushEmotions("[微笑]"));
  expect(box.scrollTop).toBe(220);
});

it("renders only the rows that change", () => {
  // `MessageRow` calls this whenever it renders, so the mock counts renders. It returns nothing,
  // so the usual rows show.
  const renderRow = vi.fn<(row: ChatMessage) => undefined>();
  const chat = open({ initialMessages: Array.from({ length: 50 }, (_, index) => message(String(index))), renderRow });
  renderRow.mockClear();
  // The first character changes `canSend` and so renders the whole window. The rows are spared
  // only because their props stay the same.
  type("您");
  type("您好");
  expect(renderRow).not.toHaveBeenCalled();
  act(() => chat.appendMessages([message("new")]));
  // The new message is last, so it isn't the `before` of any other row, and the old rows keep
  // their props.
  expect(renderRow.mock.calls.map(([{ id }]) => id)).toEqual(["new"]);
});

it("keeps the text field above a keyboard that covers the page", () => {
  const viewport = Object.assign(new EventTarget(), { height: 667, scale: 1 });
  vi.stubGlobal("visualViewport", viewport);
  vi.stubGlobal("scrollTo", vi.fn<() => void>());
  // Every element now reports a top of 44 and a height of 623, so the window ends at 667, the full
  // height of the viewport.
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockReturnValue(new DOMRect(0, 44, 375, 623));
  const { container } = render(<ZVIMUI />);
  const padding = (height: number) => {
    viewport.height = height;
    viewport.dispatchEvent(new Event("resize"));
    return (container.firstElementChild as HTMLElement).style.paddingBottom;
  };
  // Without the focus in the field, a smaller viewport changes nothing.
  expect(padding(367)).toBe("");
  act(() => field().focus());
  // The keyboard leaves 367 of 667 pixels, so it covers the lowest 300.
  expect(padding(367)).toBe("300px");
  // The focus is still in the field, but nothing is covered any more.
  expect(padding(667)).toBe("");

  // The browser can scroll a long page to the field, so no padding is needed.
  vi.spyOn(document.documentElement, "scrollHeight", "get").mockReturnValue(2000);
  expect(padding(367)).toBe("");
});
