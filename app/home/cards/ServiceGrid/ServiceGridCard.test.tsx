import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, global, screenName } from "@/common";
import { GrowingIO } from "@/native/GrowingIO";
import { actions, store } from "@/store";
import { notifyEnterpriseSettingsChange } from "@/store/enterpriseSettingsChange";
import { context, renderCard } from "../../engine/renderCard";
import { ServiceGridCard } from "./ServiceGridCard";

beforeEach(() => void store.dispatch(actions.setCategoryList([])));

const names = () => dom.getAllByRole("button").map(({ textContent }) => textContent);

it("opens each category of services, and keeps them after a failed reload", async () => {
  const list = [
    { id: 5, name: "家族信托与传承", icon: "trust.png", firstProperty: 1, propertyName: "投资服务/信托", visible: true },
    { id: 6, name: "海外", firstProperty: 1, visible: false },
    { id: 7, name: "新业务", firstProperty: 9, visible: true },
  ];
  const load = vi.spyOn(api, "categoryList").mockResolvedValue({ success: true, data: { list } });
  const track = vi.spyOn(GrowingIO, "track");
  const { opened, refresh, container } = renderCard(ServiceGridCard, { _name: "ServiceGrid", assets: "https://icons/" });
  await dom.findByRole("button");
  expect(names()).toEqual(["家族信托与"]);
  expect(container.querySelector("img")?.src).toBe("https://icons/trust@3x.png");

  fireEvent.click(dom.getByRole("button"));
  expect(opened()).toEqual([[screenName.SERVICE_LIST, { context, data: { id: 5 } }]]);
  const item = { first_property: "投资服务", property: "信托", product_type: "家族信托与传承", card_item_numbers: 0 };
  expect(track.mock.calls).toEqual([["servicegrid_item_press", item]]);

  load.mockResolvedValue({ success: false });
  await refresh();
  expect(names()).toEqual(["家族信托与"]);

  global.appUserConfig = { isSupportBank: true };
  act(notifyEnterpriseSettingsChange);
  expect(names()).toEqual(["家族信托与", "银行理财"]);
});

it("shows categories that another page has loaded, and opens a category's own link", async () => {
  vi.spyOn(api, "categoryList").mockReturnValue(new Promise(() => {}));
  const { opened } = renderCard(ServiceGridCard, { _name: "ServiceGrid" });
  expect(dom.queryByRole("button")).toBeNull();
  act(() => void store.dispatch(actions.setCategoryList([{ name: "银行理财", icon: "", action: "action://bank/detail" }])));
  fireEvent.click(dom.getByRole("button", { name: "银行理财" }));
  await vi.waitFor(() => expect(opened()).toMatchObject([[screenName.BANK, { context }]]));
});
