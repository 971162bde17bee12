import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import { ImModule } from "@/native/chat/ImModule";
import { deviceEvents } from "@/native/deviceEvents";
import { TouchableView } from "./TouchableView";

const area = { windowTop: 50, windowBottom: 617, windowWidth: 375 };
const onPress = vi.fn<() => void>();

const buttons = () => dom.queryAllByRole("button");
const places = () => buttons().map(({ style }) => [style.left, style.top]);

/** Touches the first button and moves by these distances from the start. */
function touch(...moves: [dx: number, dy: number][]): void {
  const button = buttons()[0]!;
  const at = (x: number, y: number) => ({ pointerId: 1, clientX: 200 + x, clientY: 300 + y });
  fireEvent.pointerDown(button, at(0, 0));
  for (const [dx, dy] of moves) fireEvent.pointerMove(button, at(dx, dy));
  fireEvent.pointerUp(button, at(...(moves.at(-1) ?? [0, 0])));
}

beforeEach(async () => {
  onPress.mockClear();
  await ImModule.initSdk({ sdkAppId: 1 });
  await ImModule.login({ identifier: "im1", userSig: "signature" });
});
afterEach(async () => {
  cleanup();
  await ImModule.logout();
});

it("counts the unread messages of all conversations, and hides if there are none", async () => {
  render(<TouchableView {...area} />);
  const refreshed = vi.fn<() => void>();
  const stop = GlobalNotification.addImConversationRefreshListeners(refreshed);
  const emitUnread = (...unread: number[]) =>
    act(async () =>
      deviceEvents.emit("ConversationRefresh", {
        conversations: unread.map((unreadNum, id) => ({ conversationId: `c${id}`, conversationType: 1, unreadNum })),
      }),
    );

  expect(buttons()).toEqual([]);
  await emitUnread(3, 0, 4);
  expect(buttons()[0]!.textContent).toBe("7");
  await emitUnread(60, 40);
  expect(buttons()[0]!.textContent).toBe("99+");
  expect(refreshed).toHaveBeenCalledTimes(2);
  // A button that is rendered later shows the same number.
  const { unmount } = render(<TouchableView {...area} />);
  await expect.poll(() => buttons().map(({ textContent }) => textContent)).toEqual(["99+", "99+"]);
  unmount();

  vi.spyOn(ImModule, "getConversationList").mockResolvedValueOnce("<html>");
  await emitUnread(1);
  expect(buttons()[0]!.textContent).toBe("99+");
  expect(refreshed).toHaveBeenCalledTimes(2);
  await emitUnread();
  expect(buttons()).toEqual([]);
  stop();
});

it("treats a touch that ends where it started as a tap", () => {
  render(<TouchableView {...area} unreadNum={1} onPress={onPress} />);
  touch([-60, 0], [-4, 4]);
  expect(onPress).toHaveBeenCalledOnce();
  touch([-5, 0]);
  expect(onPress).toHaveBeenCalledOnce();
  expect(places()).toEqual([["311px", "553px"]]);
});

it("moves to the nearer side after a drag, on all open screens", () => {
  render([1, 2].map((screen) => <TouchableView key={screen} {...area} unreadNum={screen} onPress={onPress} />));
  touch([-130, -900]);
  expect(places()).toEqual([
    ["14px", "50px"],
    ["14px", "50px"],
  ]);
  touch([174, 900]);
  expect(places()).toEqual([
    ["311px", "567px"],
    ["311px", "567px"],
  ]);
  expect(onPress).not.toHaveBeenCalled();
  render(<TouchableView {...area} unreadNum={3} />);
  expect(places()[2]).toEqual(["311px", "553px"]);
});
