/*
 * Checks which screen and props `productTarget` chooses, with one row for each family of service
 * and two each for the classic and insurance families. A row passes its service and the shared
 * `context` through the real function, so the page addresses are built from `env.kro` and the
 * signed-in user. The expected props are partial.
 */
import { beforeEach, expect, it } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import type { Service } from "@/net/records/Service";
import { adviser } from "@tests/support/screens";
import { productTarget } from "./productTarget";

/**
 * The payment row needs these fields: `id` 7 is the second part of "11|7|4|…", while `entId` 11
 * comes from `adviser`.
 */
const user = { ...adviser, id: 7, outId: "fa7", name1: "k" };
const context = { user, token: "t" };

beforeEach(() => {
  env.kro = { ...env.kro, h5: "https://own.example/app/", insH5: "https://ins.example" };
});

// The second row has no `firstProperty` and so takes the default branch. In the affairs row, the
// "&" of the name must arrive as "%26", or it would end the `name` parameter.
it.each<[service: Service, screen: string, props: object]>([
  [{ firstProperty: 1, id: 1, name: "稳盈", newTemplate: 0 }, screenName.SERVICE_DETAIL, { title: "稳盈", newTemplate: 0, context }],
  [{ id: 1, name: "稳盈" }, screenName.SERVICE_DETAIL, { title: "稳盈", context }],
  [
    { firstProperty: 4, id: 2, name: "启航", no: "NP2", property: 611 },
    screenName.SERVICE_V2_DETAIL,
    { title: "产品详情", product: { no: "NP2", templateId: 611 }, context },
  ],
  [
    { firstProperty: 2, id: 3, name: "留学&签证" },
    screenName.SERVICE_TRANSACTION_DETAIL,
    { title: "留学&签证", uri: expect.stringMatching(/productDetailLM\.html\?value=3&.*&name=%E7%95%99%E5%AD%A6%26/), context },
  ],
  [
    {
      firstProperty: 3,
      productId: 4,
      productName: "康佑",
      actionType: "ACTION_TYPE_ONLINE_ORDER",
      productDetailUrl: "https://pay.example/?r=",
    },
    screenName.SERVICE_ONLINEINS,
    { uri: "https://ins.example/product?isrn=1&id=4&entId=11&tokens=t&appkey=k", shareType: 0, routerType: 0 },
  ],
  [
    {
      firstProperty: 3,
      productId: 4,
      productName: "康佑",
      actionType: "ACTION_TYPE_ONLINE_PAY",
      productDetailUrl: "https://pay.example/?r=",
    },
    screenName.SERVICE_ONLINEINS,
    { uri: `https://pay.example/?r=${encodeURIComponent("11|7|4|林晓峰")}`, shareType: 1, routerType: 1 },
  ],
])("%j opens %s", (service, screen, props) => {
  // `toMatchObject` ignores further props, such as the `product` or `insurance` that the targets
  // also pass.
  expect(productTarget(service, context)).toMatchObject({ screen, props });
});
