import { expect, it, vi } from "vitest";
import { GlobalNotification } from "./GlobalNotification";
import { notificationChannels } from "./notificationChannels";

it("gives every operation a name of its own", () => {
  const names = Object.values(notificationChannels).flatMap((operations) => Object.values(operations));
  expect(Object.keys(GlobalNotification)).toHaveLength(names.length);
});

it("tells the listeners in their order, and one removal takes one entry", () => {
  const heard: string[] = [];
  const first = (tag?: string) => heard.push(`first ${tag}`);
  const second = (tag?: string) => heard.push(`second ${tag}`);
  for (const listener of [first, second, first, null]) GlobalNotification.updateInvestorListener(listener);
  GlobalNotification.removeUpdateInvestorListeners(() => {});
  GlobalNotification.updateInvestor("edit");
  expect(heard).toEqual(["first edit", "second edit", "first edit"]);

  heard.length = 0;
  GlobalNotification.removeUpdateInvestorListeners(first);
  GlobalNotification.updateInvestor("add");
  expect(heard).toEqual(["second add", "first add"]);
});

it("stops with what adding a listener returns", () => {
  const listener = vi.fn<(groupId: string) => void>();
  const stop = GlobalNotification.addImQuitGroupListeners(listener);
  GlobalNotification.updateImQuitGroupListeners("g1");
  stop();
  GlobalNotification.updateImQuitGroupListeners("g2");
  expect(listener.mock.calls).toEqual([["g1"]]);
});

it("finishes a notice whose channel is emptied or extended meanwhile", () => {
  const late = vi.fn<() => void>();
  const last = vi.fn<() => void>();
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
