import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { adviser } from "@tests/support/screens";
import { popUpTarget } from "./popUpTarget";

const context = { user: { ...adviser, id: 7 }, token: "t" };

it.each([
  ["action://service/tab", { tab: 1 }],
  ["action://college/tab", { tab: 4 }],
  ["https://x.example/a", { screen: { screen: screenName.H5SCREEN, props: { source: { uri: "https://x.example/a" } } }, isModal: true }],
  ["action://headline/detail", { refusal: "早报暂未开启，请联系管理员" }],
  ["action://poster/list", { screen: { screen: screenName.LEADS_POSTER, props: { context, ...context } } }],
  ["action://liveshow/list", { refusal: "直播暂未发布，请联系管理员" }],
  ["action://education/list", { refusal: "投教暂未发布，请联系管理员" }],
  ["action://fernoIns", undefined],
  ["action://constructor", undefined],
  ["", undefined],
])("the link %j opens %j", async (link, target) => {
  vi.spyOn(api, "getMicroMarketing").mockResolvedValue({ success: true, data: { HEADLINE: "false", POSTER: "true" } });
  vi.spyOn(api, "recommendLiveShow").mockResolvedValue({ success: true });
  vi.spyOn(api, "investorEducationIndex").mockResolvedValue({ success: true, data: [] });
  expect(await popUpTarget(link, context)).toEqual(target);
});

it("returns the platform's refusal", async () => {
  vi.spyOn(api, "getMicroMarketing").mockResolvedValue({ success: false, msg: "服务繁忙" });
  expect(await popUpTarget("action://transmit/detail", context)).toEqual({ refusal: "服务繁忙" });
});
