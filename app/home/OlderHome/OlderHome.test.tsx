import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, global, storage } from "@/common";
import { ownKey } from "@/storage/ownKey";
import { changeEnterpriseSettings } from "@/store/enterpriseSettingsChange";
import { renderAsync, signIn } from "@tests/support/screens";
import { loadLatestClue } from "./latestClue";
import { OlderHome } from "./OlderHome";

beforeEach(async () => {
  await signIn({ id: 7 });
  vi.spyOn(api, "checkVersion").mockResolvedValue({ success: true });
});

it("shows the loaded parts, and says why the others are missing", async () => {
  const refused = { success: false, msg: "服务繁忙" };
  vi.spyOn(api, "getBanner").mockResolvedValue(refused);
  vi.spyOn(api, "index").mockResolvedValue(refused);
  vi.spyOn(api, "hotInsurance").mockResolvedValue({ statusCode: 1, errorMsg: "服务繁忙" });
  vi.spyOn(api, "queryRecommond").mockResolvedValue(refused);
  vi.spyOn(api, "investorEducationIndex").mockResolvedValue(refused);
  vi.spyOn(api, "recommendLiveShow").mockResolvedValue(refused);
  vi.spyOn(api, "getContentList").mockResolvedValue({ success: true, data: [{ id: 1, title: "四季度资产配置报告" }] });
  await renderAsync(<OlderHome />);
  await dom.findByText("四季度资产配置报告");
  expect(dom.getAllByRole("heading", { level: 2 }).map(({ textContent }) => textContent)).toEqual(["实时资讯"]);
  dom.getByRole("button", { name: "营销线索" });
  expect(document.querySelector("output")?.textContent).toBe("服务繁忙");
});

it("marks a new clue only once", async () => {
  vi.spyOn(api, "getLatestMarketClue").mockResolvedValue({ success: true, param: { id: 5, description: "看了我的名片" } });
  // Another page stores a list under the same key.
  await storage.save(ownKey(global.STORAGE_GLOBAL_NEW_CLUE), [5]);
  expect(await loadLatestClue()).toMatchObject({ data: { itemContent: "看了我的名片", itemNews: true } });
  expect(await loadLatestClue()).toMatchObject({ data: { itemNews: false } });
});

it("loads the latest clue as soon as the enterprise enables the marketing centre", async () => {
  global.applyMicroMarketing = false;
  vi.spyOn(api, "getLatestMarketClue").mockResolvedValue({ success: true, param: { id: 6, description: "看了我的海报" } });
  await renderAsync(<OlderHome />);
  act(() => changeEnterpriseSettings(() => void (global.applyMicroMarketing = true)));
  await vi.waitFor(() => expect(api.getLatestMarketClue).toHaveBeenCalledOnce());
});
