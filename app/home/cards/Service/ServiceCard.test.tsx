import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { GrowingIO } from "@/native/GrowingIO";
import { renderCard } from "../../engine/renderCard";
import { ServiceCard } from "./ServiceCard";

const ids = [1, 2, 3];
const investments = vi.fn<typeof api.getRecommendProduct>();
const insurances = vi.fn<typeof api.hotInsurance>();
const affairs = vi.fn<typeof api.queryRecommond>();

beforeEach(() => {
  vi.spyOn(api, "getRecommendProduct").mockImplementation(investments);
  vi.spyOn(api, "hotInsurance").mockImplementation(insurances);
  vi.spyOn(api, "queryRecommond").mockImplementation(affairs);
  investments.mockResolvedValue({ success: true, data: ids.map((id) => ({ id, name: `信托${id}` })) });
  insurances.mockResolvedValue({ statusCode: 0, data: ids.map((productId) => ({ productId, productName: `重疾险${productId}` })) });
  affairs.mockResolvedValue({ success: true, data: ids.map((id) => ({ id, name: `留学${id}` })) });
});

const titles = [
  { id: "INS_SERVICE", text: "保险保障" },
  { id: "OTHER", text: "其他" },
];
const draw = () => renderCard(ServiceCard, { _name: "Service", titles });

const tabs = () => dom.getAllByRole("tab").map((tab) => tab.textContent + (tab.getAttribute("aria-selected") === "true" ? "*" : ""));
const openTab = (name: string) => fireEvent.click(dom.getByRole("tab", { name }));

it("has a tab for each family of services, with a link to the full list", async () => {
  const track = vi.spyOn(GrowingIO, "track");
  const { opened } = draw();
  await dom.findAllByRole("tab");
  expect(tabs()).toEqual(["投资服务*", "保险保障", "事务服务"]);
  const pages = dom.getAllByRole("tabpanel", { hidden: true });
  expect(pages.map((page) => page.querySelectorAll("button").length)).toEqual([3, 2, 2]);

  openTab("投资服务");
  openTab("保险保障");
  fireEvent.click(dom.getByRole("button", { name: "保险保障更多" }));
  fireEvent.click(dom.getByText("重疾险2"));
  expect(opened()).toMatchObject([
    [screenName.SERVICE_LIST, { data: { type: [3] } }],
    [screenName.SERVICE_ONLINEINS, { insurance: { productId: 2 } }],
  ]);
  expect(track.mock.calls).toMatchObject([
    ["service_type", { content_type: "保险保障" }],
    ["service_more", { content_type: "保险保障" }],
    ["service_content", { content_type: "保险保障", content_title: "重疾险2" }],
  ]);
});

it("keeps the selected tab while it exists, and each tab's services until newer ones arrive", async () => {
  investments.mockResolvedValueOnce({ success: false });
  const { refresh, container } = draw();
  await dom.findAllByRole("tab");
  expect(tabs()).toEqual(["保险保障*", "事务服务"]);
  await refresh();
  expect(tabs()).toEqual(["投资服务", "保险保障*", "事务服务"]);

  openTab("事务服务");
  affairs.mockResolvedValue({ success: false });
  insurances.mockResolvedValue({ statusCode: 0, data: [{ productId: 4, productName: "重疾险4" }] });
  await refresh();
  expect(tabs()).toEqual(["投资服务", "保险保障", "事务服务*"]);
  expect(container.textContent).toContain("重疾险4");

  affairs.mockResolvedValue({ success: true, data: [] });
  await refresh();
  expect(tabs()).toEqual(["投资服务", "保险保障*"]);

  investments.mockResolvedValue({ success: true, data: [] });
  insurances.mockResolvedValue({ statusCode: 0, data: [] });
  await refresh();
  expect(container.innerHTML).toBe("");
});
