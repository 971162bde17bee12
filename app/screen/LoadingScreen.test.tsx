/*
 * Registers screens whose code never arrives or can't be loaded, renders them in the real
 * `NavigationView` and checks what `LoadingScreen`, shown in their place, lets the adviser do.
 * `navigation` is shared by the tests, so each one registers its screens and starts its own first
 * screen before it goes on.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import type { Build } from "@/native/build/downloadBuild";
import { hotUpdate } from "@/native/build/hotUpdate";
import { navigation } from "@/navigation/navigation";
import { NavigationView } from "@/navigation/NavigationView";
import { pressBack } from "@/navigation/pressBack";
import { store } from "@/store";
import { spaceOutTaps } from "@tests/support/screens";
import { LoadingScreen } from "./LoadingScreen";
import { Screen } from "./Screen";

/**
 * The async form of `act` also lets promise callbacks run, such as those after a rejected `load`,
 * before the test continues.
 */
const run = (step: () => void) => act(async () => step());
const inFront = () => navigation.frontScreen()?.name;

it("goes back while the screen's code loads, but never from the lock screen", async () => {
  // This promise never settles, so the loading screen stays for the whole test.
  const code = { onDemand: { load: () => new Promise<never>(() => {}), standIn: LoadingScreen } };
  const name = screenName.INVESTOR_DETAIL;
  navigation.register(screenName.HOME, Screen, store, Provider);
  navigation.registerOnDemand(name, code, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startSingleScreen({ screen: screenName.HOME }));

  const modal = { screen: name, props: { showType: "show-dismiss" } };
  await run(() => navigation.showModal(modal));
  // The screen below can have a back button too, so the last one in the document is taken, that of
  // the modal.
  await run(() => dom.getAllByRole("button", { name: "返回" }).at(-1)!.click());
  expect(inFront()).toBe(screenName.HOME);

  await run(() => navigation.showModal({ ...modal, style: { staysInFront: true } }));
  // With `staysInFront` there may be no back button at all, hence the query that accepts none. If
  // there is one, pressing it must not leave the screen either.
  const wayBack = dom.queryAllByRole("button", { name: "返回" }).at(-1);
  await run(() => wayBack?.click());
  await run(pressBack);
  expect(inFront()).toBe(name);
});

it("looks for a new build if the code can't be loaded, and offers a restart after the second failure", async () => {
  spaceOutTaps();
  const sync = vi.spyOn(hotUpdate, "sync").mockResolvedValue();
  const restart = vi.spyOn(hotUpdate, "restart").mockResolvedValue();
  const code = { onDemand: { load: () => Promise.reject(new Error("gone")), standIn: LoadingScreen } };
  navigation.registerOnDemand(screenName.INVESTOR_DETAIL, code, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startSingleScreen({ screen: screenName.INVESTOR_DETAIL }));
  expect(sync).toHaveBeenCalledWith(expect.objectContaining({ isInUse: true }));
  // The code has failed to load only once so far; the retry below is the second failure.
  expect(dom.queryByRole("button", { name: "重新启动" })).toBeNull();

  await run(() => dom.getByText("点击重试").click());
  const press = (name: string) => run(() => dom.getByRole("button", { name }).click());
  await press("重新启动");
  // A restart needs a confirmation. After 取消 the button must still work, and only 确定 may restart.
  await press("取消");
  expect(restart).not.toHaveBeenCalled();
  await press("重新启动");
  await press("确定");
  expect(restart).toHaveBeenCalledOnce();
});

it("doesn't offer a new build once the adviser has gone back, because nobody would see the download", async () => {
  let respond = (_build: Build) => {};
  // Holds back the answer until the test calls `respond`. `sync` itself isn't replaced, so its own
  // steps run once the answer is there.
  vi.spyOn(hotUpdate, "check").mockReturnValue(new Promise((resolve) => (respond = resolve)));
  const code = { onDemand: { load: () => Promise.reject(new Error("gone")), standIn: LoadingScreen } };
  navigation.register(screenName.HOME, Screen, store, Provider);
  navigation.registerOnDemand(screenName.INVESTOR_DETAIL, code, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startSingleScreen({ screen: screenName.HOME }));
  await run(() => navigation.showModal({ screen: screenName.INVESTOR_DETAIL, props: { showType: "show-dismiss" } }));
  // Proves that the search had begun before the adviser went back; without it, the missing dialog
  // at the end would prove nothing.
  expect(hotUpdate.check).toHaveBeenCalledOnce();
  await run(pressBack);
  // The new build becomes known only after the modal has closed.
  await run(() => respond({ commitId: "new", files: [] }));
  expect(dom.queryByRole("alertdialog")).toBeNull();
});
