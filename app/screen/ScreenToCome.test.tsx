/*
 * Puts a screen whose code never arrives in front and tries the ways out of it. Shown as an
 * ordinary modal, it is closed by its back arrow, which uncovers the home screen. Shown again with
 * `staysInFront`, it has to withstand both an arrow, if there is one, and the phone's back key.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { NavigationView } from "@/navigation/NavigationView";
import { pressBack } from "@/navigation/pressBack";
import { store } from "@/store";
import { Screen } from "./Screen";
import { ScreenToCome } from "./ScreenToCome";

const run = (step: () => void) => act(async () => step());
const inFront = () => navigation.frontScreen()?.name;

it("leads back while the screen's code is on its way, but never past the lock", async () => {
  // This promise never settles, so `ScreenToCome` keeps the screen's place for the whole test.
  const code = { onDemand: { load: () => new Promise<never>(() => {}), standIn: ScreenToCome } };
  const name = screenName.INVESTOR_DETAIL;
  navigation.register(screenName.HOME, Screen, store, Provider);
  navigation.registerOnDemand(name, code, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startSingleScreen({ screen: screenName.HOME }));

  const modal = { screen: name, props: { showType: "show-dismiss" } };
  await run(() => navigation.showModal(modal));
  await run(() => dom.getAllByRole("button", { name: "返回" }).at(-1)!.click());
  expect(inFront()).toBe(screenName.HOME);

  await run(() => navigation.showModal({ ...modal, style: { staysInFront: true } }));
  // `queryAllByRole` returns an empty list where `getAllByRole` would throw, so the test allows
  // for a locked screen without an arrow.
  const wayBack = dom.queryAllByRole("button", { name: "返回" }).at(-1);
  await run(() => wayBack?.click());
  await run(pressBack);
  expect(inFront()).toBe(name);
});
