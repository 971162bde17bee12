/*
 * Renders the investments screen against mocked requests and checks the query that is sent after
 * each choice in its menus. The test is one long sequence: each step starts from the tab, category
 * and order that the steps before it left behind, so no step can be moved or removed alone.
 */
import { act, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { mockCall, renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { SignRecordInvestments } from "./SignRecordInvestments";

it("requests the chosen category and order, and resets both on the other tab", async () => {
  spaceOutTaps();
  vi.spyOn(api, "getAdvisorHoldAndEndNum").mockResolvedValue({ success: true, data: { hold: 3 } });
  mockCall("getPrdCategoryList", async () => ({ success: true, data: { list: [{ id: 5001, name: "固定收益" }] } }));
  const load = vi
    .spyOn(api, "mySignReservation")
    .mockResolvedValue({ success: true, data: { totalAmount: 300, reservationList: [{ id: 1 }] } });
  await renderAsync(<SignRecordInvestments />);
  // Reads the latest request only. A step that sends no request would therefore return the query
  // of the step before it.
  const lastQuery = () => {
    const { isOver, categoryId, orderBy } = load.mock.lastCall![0];
    return [isOver, categoryId, orderBy];
  };
  const choose = async (menu: string, option: string) => {
    await press(menu);
    await press(option, "menuitemradio");
    return lastQuery();
  };
  const activeMenus = () =>
    dom
      .getAllByRole("button")
      .filter((menu) => menu.getAttribute("aria-description"))
      .map(({ textContent }) => textContent);

  expect(lastQuery()).toEqual(["0", undefined, undefined]);
  expect(await choose("签约日期", "正序")).toEqual(["0", undefined, "order by performanceDate asc"]);
  expect(await choose("签约金额", "倒序")).toEqual(["0", undefined, "order by signAmount desc"]);
  expect(activeMenus()).toEqual(["全部", "签约金额"]);
  expect(await choose("全部", "固定收益")).toEqual(["0", 5001, "order by signAmount desc"]);
  // The mock builds new category objects on each call, so after a reload the chosen category is a
  // different object from its option. The check mark must come from comparing ids.
  await act(async () => invalidate("getPrdCategoryList"));
  await press("固定收益");
  expect(dom.getByRole("menuitemradio", { checked: true }).textContent).toBe("固定收益");
  // Closes the menu, because `choose` presses the menu's label first and needs that press to open
  // it.
  await press("固定收益");
  expect(await choose("固定收益", "全部")).toEqual(["0", undefined, "order by signAmount desc"]);
  await press("已结束(0)");
  expect([lastQuery(), activeMenus()]).toEqual([["1", undefined, undefined], ["全部"]]);
});
