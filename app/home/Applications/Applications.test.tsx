import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import { navigation } from "@/navigation/navigation";
import { NavigationView } from "@/navigation/NavigationView";
import type { Navigator } from "@/navigation/Navigator";
import { actions, store } from "@/store";
import { ConfigManager } from "@/store/ConfigManager";
import { adviser, signIn } from "@tests/support/screens";
import type { CardFactory } from "../engine/CardFactory";
import { Applications } from "./Applications";

const link: CardFactory =
  ({ action }, { open }) =>
  () => <button onClick={() => open(action)}>{action}</button>;
vi.mock("../cards/getCardFactory", () => ({ getCardFactory: () => link }));

const { APPLICATIONS } = screenName;
const studio = "action://studio/tab";

let home: Navigator;
const Tab = ({ navigator, title }: { navigator: Navigator; title: string }) => {
  if (title === "首页") home = navigator;
  return title;
};

const run = (step: () => void) => act(async () => step());
const inFront = () => document.querySelector(".layer:not([inert])")?.textContent;

it("closes when a link selects a tab", async () => {
  const user = { ...adviser, id: 7 };
  await signIn(user);
  const components = [
    { name: "SearchBar", config: { action: "above" } },
    { name: "Grid", config: { action: studio } },
  ];
  ConfigManager.config = { constant: { urlPrefix: { assets: "" } }, screen: { apps: { components } } };
  const tabs = tabModel.tabData({ user, token: "t" }, store);
  for (const { screen } of tabs) navigation.register(screen, Tab, store, Provider);
  navigation.register(APPLICATIONS, Applications, store, Provider);
  store.dispatch(actions.loadTabModalAction(tabs));
  render(<NavigationView />);
  await run(() => navigation.startTabs({ tabs: tabs.map(({ screen, passProps }) => ({ screen, props: passProps })) }));

  await run(() => home.push({ screen: APPLICATIONS, props: { screenName: APPLICATIONS, showType: enumType.showType.PUSH } }));
  dom.getByRole("heading", { name: "全部应用" });
  expect(dom.queryByText("above")).toBeNull();
  await run(() => fireEvent.click(dom.getByText(studio)));
  expect(inFront()).toBe("工作室");
  expect(store.getState().tabbar.index).toEqual({ index: 2 });
  await run(() => navigation.switchToTab(0));
  expect(inFront()).toBe("首页");
});
