import { fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { board } from "@/components/GesturePassword/board";
import { clipboard } from "@/native/clipboard";
import { isEnableGesture, saveGesture } from "@/storage/gestureLock";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";
import { changeAppRoot } from "@/store/slices/app";
import { signIn } from "@tests/support/screens";
import { GesturePasswordEdit } from "./GesturePasswordEdit";

function draw(pattern: string): void {
  const [first, ...others] = Array.from(pattern, (dot) => {
    const { x, y } = board.centres[Number(dot) - 1]!;
    return { pointerId: 1, isPrimary: true, clientX: x, clientY: y };
  });
  const area = dom.getByRole("application");
  fireEvent.pointerDown(area, first);
  for (const place of others) fireEvent.pointerMove(area, place);
  fireEvent.pointerUp(area, others.at(-1));
}

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockReturnValue(new DOMRect(0, 0, board.size, board.size));
  await signIn({ id: 7, token: "token" });
  await saveGesture({ enable: true, password: "1258" });
  store.dispatch(changeAppRoot("after-login"));
});

it("reads the clipboard only after the right pattern has unlocked the app", async () => {
  const read = vi.spyOn(clipboard, "getString").mockResolvedValue("");
  render(<GesturePasswordEdit type="verify" />);
  draw("1259");
  await vi.advanceTimersByTimeAsync(5000);
  dom.getByText("密码错误，还可以再输入4次");
  expect(read).not.toHaveBeenCalled();
  draw("1258");
  await vi.advanceTimersByTimeAsync(2000);
  expect(read).toHaveBeenCalledOnce();
});

it("turns the lock off after five wrong patterns, but not before the adviser is signed out", async () => {
  const remove = vi.spyOn(storage, "delete");
  render(<GesturePasswordEdit type="verify" />);
  for (let tries = 0; tries < 5; tries++) {
    expect(await isEnableGesture()).toBe(true);
    draw("1259");
    await vi.advanceTimersByTimeAsync(5000);
  }
  expect(await userStorage.getUser()).toBeNull();
  expect(remove.mock.lastCall).toEqual(["user_7_gesture"]);
  await signIn({ id: 7 });
  expect(await isEnableGesture()).toBe(false);
});
