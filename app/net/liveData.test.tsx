import { configureStore } from "@reduxjs/toolkit";
import { act, render } from "@testing-library/react";
import { useEffect } from "react";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { NavigationView } from "@/navigation/NavigationView";
import type { ScreenComponent } from "@/navigation/registry";
import type { ApiResult } from "./call";
import { invalidateAll } from "./liveData";
import { Query } from "./Query";
import { dependsOn } from "./sourceCalls";

const COLLECTING_MS = 500;

it("reloads a tab after a push message, even if the adviser left it while its code was loading", async () => {
  vi.useFakeTimers();
  const send = vi.fn<() => Promise<ApiResult>>(async () => {
    dependsOn("getAllCustomer");
    return { success: true };
  });
  const query = new Query(send);
  function Customers() {
    useEffect(() => query.subscribe(() => {}), []);
    return null;
  }
  let showCustomers = () => {};
  const load = () => new Promise<ScreenComponent>((arrive) => (showCustomers = () => arrive(Customers)));
  const store = configureStore({ reducer: () => ({}) });
  navigation.register(screenName.HOME, () => null, store, Provider);
  navigation.registerOnDemand(screenName.INVESTOR_INVESTOR, { onDemand: { load, standIn: () => null } }, store, Provider);
  render(<NavigationView />);
  const steps = [
    () => navigation.startTabs({ tabs: [{ screen: screenName.HOME }, { screen: screenName.INVESTOR_INVESTOR }] }),
    () => navigation.switchToTab(1),
    () => navigation.switchToTab(0),
    () => showCustomers(),
    () => navigation.switchToTab(1),
    invalidateAll,
  ];
  for (const step of steps) await act(async () => step());
  await act(() => vi.advanceTimersByTimeAsync(COLLECTING_MS));
  expect(send).toHaveBeenCalledTimes(2);
});
