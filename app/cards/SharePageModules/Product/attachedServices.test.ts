import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { ApiResult } from "@/net/call";
import { adviser } from "@tests/support/screens";
import { attachedServices, attachedTarget, entryOf, pickedOf } from "./attachedServices";

const picked = [
  { id: 20001, firstProperty: 1 },
  { id: 30001, firstProperty: 2 },
  { id: 40001, firstProperty: 3 },
  { id: "NP50001", firstProperty: 4 },
];

it("finds the picked products in the entries of all families", () => {
  expect(pickedOf(picked.map(entryOf))).toEqual(picked);
  const oddities = [{ entity: { realm: "PRODUCT" } }, { entity: { realm: "ARTICLE", entityId: 7 }, realmVersion: "PRODUCT_V1" }];
  expect(pickedOf(oddities)).toEqual([{ id: 7, firstProperty: 1 }]);
});

it("calls the service of each family, and keeps an empty entry for a record that can't be loaded", async () => {
  const answer = (data: object) => vi.fn<() => Promise<never>>().mockResolvedValue({ success: true, data } as never);
  vi.spyOn(api, "getProductPage").mockImplementation(answer({ id: 20001 }));
  vi.spyOn(api, "getBusinessProductDetail").mockResolvedValue({ success: false, msg: "服务已下架" });
  vi.spyOn(api, "getInsProductDetail").mockResolvedValue({ statusCode: 0, data: { productId: 40001, productName: "康佑" } });
  vi.spyOn(api, "getProductRecommandDetail").mockImplementation(answer({ no: "NP50001" }));
  const failed = vi.fn<(reply: ApiResult) => void>();

  const services = await attachedServices(picked, adviser, failed);
  expect(services.map(({ entry }) => [entry?.realm, entry?.entity])).toEqual([
    ["PRODUCT", { id: 20001 }],
    ["LM", undefined],
    ["INS", { productId: 40001, productName: "康佑" }],
    ["PRODUCT", { no: "NP50001" }],
  ]);
  expect(failed.mock.calls).toEqual([[expect.objectContaining({ msg: "服务已下架" })]]);
});

it("opens the standard page of an insurance that is paid online", () => {
  const insurance = {
    productId: 40001,
    productName: "康佑",
    actionType: "ACTION_TYPE_ONLINE_PAY",
    productDetailUrl: "https://pay.example/",
  };
  const user = { ...adviser, name1: "k" };
  expect(attachedTarget({ type: "INS", ...insurance }, { user, token: "t" })).toEqual({
    screen: screenName.SERVICE_ONLINEINS,
    props: { uri: expect.stringMatching(/\/product\?isrn=1&id=40001&entId=11&tokens=t&appkey=k$/) },
  });
});
