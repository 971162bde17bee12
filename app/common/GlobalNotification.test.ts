/*
 * Exercises the generated functions for adding, notifying and removing listeners. The channels
 * live as long as the module and aren't reset between tests, so each test uses notices of its own.
 */
import { expect, it, vi } from "vitest";
import { GlobalNotification } from "./GlobalNotification";
import { notificationChannels } from "./notificationChannels";

it("gives every operation a unique name", () => {
  // The functions are collected by name in one object, where a repeated name would replace the
  // earlier function and leave fewer keys than names.
  const names = Object.values(notificationChannels).flatMap((operations) => Object.values(operations));
  expect(Object.keys(GlobalNotification)).toHaveLength(names.length);
});

it("calls the listeners in their order, and removes one entry at a time", () => {
  const calls: string[] = [];
  const first = (tag?: string) => calls.push(`first ${tag}`);
  const second = (tag?: string) => calls.push(`second ${tag}`);
  // `null` adds no entry, while `first` gets two.
  for (const listener of [first, second, first, null]) GlobalNotification.updateInvestorListener(listener);
  // A function that was never added matches no position, so the list stays as it is.
  GlobalNotification.removeUpdateInvestorListeners(() => {});
  GlobalNotification.updateInvestor("edit");
  expect(calls).toEqual(["first edit", "second edit", "first edit"]);

  calls.length = 0;
  // Removes only the earliest entry of `first`, which leaves `second` and then the later `first`.
  GlobalNotification.removeUpdateInvestorListeners(first);
  GlobalNotification.updateInvestor("add");
  expect(calls).toEqual(["second add", "first add"]);
});

it("returns a function that removes the listener", () => {
  const listener = vi.fn<(groupId: string) => void>();
  const stop = GlobalNotification.addImQuitGroupListeners(listener);
  GlobalNotification.updateImQuitGroupListeners("g1");
  stop();
  GlobalNotification.updateImQuitGroupListeners("g2");
  expect(listener.mock.calls).toEqual([["g1"]]);
});

it("calls all listeners of a notice, even if the channel is emptied or extended meanwhile", () => {
  const late = vi.fn<() => void>();
  const last = vi.fn<() => void>();
  // The first notice runs over the list as it was when sent, so `last` is still called although
  // the channel is emptied before its turn. The second notice finds no listeners, not even `late`.
  GlobalNotification.addLeftDrawerCurrentListeners(() => {
    GlobalNotification.addLeftDrawerCurrentListeners(late);
    GlobalNotification.removeAllLeftDrawerCurrentListeners();
  });
  GlobalNotification.addLeftDrawerCurrentListeners(last);
  GlobalNotification.updateLeftDrawerCurrentListeners({ index: 0 });
  GlobalNotification.updateLeftDrawerCurrentListeners({ index: 1 });
  expect(last).toHaveBeenCalledOnce();
  expect(late).not.toHaveBeenCalled();
});
