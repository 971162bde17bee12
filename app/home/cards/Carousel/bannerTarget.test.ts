import { beforeEach, expect, it } from "vitest";
import { enumType, env, screenName } from "@/common";
import type { BannerRecord } from "@/net/calls/configuration";
import { adviser } from "@tests/support/screens";
import { bannerTarget } from "./bannerTarget";

const { BannerType, InputType } = enumType;
const user = { ...adviser, id: 7, outId: "fa7", name1: "k", mobile: "138" };
const context = { user, token: "t" };

const chosen = (category: number, more: Partial<BannerRecord> = {}) =>
  bannerTarget({ picUrl: "/p", inputType: InputType.SELECT, category, objId: 5, objName: "稳盈", ...more }, context);
const typed = (url: string, more: Partial<BannerRecord> = {}) =>
  bannerTarget({ picUrl: "/p", inputType: InputType.INPUT, url, ...more }, context);
const screen = (name: string, props: object) => ({ screen: { screen: name, props } });

beforeEach(() => {
  env.kro = { ...env.kro, insH5: "https://ins.example", h5: "https://own.example/app" };
});

it("returns the screen of a chosen object", () => {
  expect(chosen(BannerType.PRODUCT_INS)).toMatchObject({
    ...screen(screenName.SERVICE_ONLINEINS, { uri: "https://ins.example/product?isrn=1&id=5&entId=11&tokens=t&appkey=k" }),
    check: { by: "insurance", id: 5 },
  });
  expect(chosen(BannerType.PRODUCT_TRANS)).toMatchObject(
    screen(screenName.SERVICE_TRANSACTION_DETAIL, { title: "稳盈", product: { id: 5, outId: "5" }, context }),
  );
  expect(chosen(BannerType.PRODUCT_CONTENT, { objId: "12" })).toMatchObject(
    screen(screenName.DISCOVERY_CONTENT_DETAIL, { param: { value: 12 }, user }),
  );
  expect(chosen(BannerType.PRODUCT_MARKETING, { objId: "HD1" })).toMatchObject(
    screen(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { no: "HD1", name: "稳盈" }, context }),
  );
  expect(chosen(BannerType.PRODUCT_COURSE, { objParams: '{"id":9,"type":"3"}' })).toMatchObject(
    screen(screenName.COLLEGE_VIDEO_DETAIL, { course: { id: 5, type: "3", title: "稳盈" } }),
  );
  expect(chosen(BannerType.INVESTOR_TRAINING, { otherParams: '{"type":"TOPIC"}' })).toMatchObject(
    screen(screenName.EDUCATION_TOPIC_DETAIL, { course: { id: 5 } }),
  );
  expect(chosen(BannerType.LIVE_SHOW)).toEqual(screen(screenName.LIVE_SHOW_DETAIL, { id: 5 }));
});

it.each([
  ["newTemplate", { newTemplate: 1 }],
  ["newTemplate", {}],
  ["olderTemplate", { newTemplate: 0 }],
  ["olderTemplate", { newTemplate: "0" }],
])("checks a product as `%s` if its details are %j", (by, details) => {
  expect(chosen(BannerType.PRODUCT, { objParams: JSON.stringify(details) })).toMatchObject({
    ...screen(screenName.SERVICE_DETAIL, { title: "稳盈", product: { id: 5 }, newTemplate: by === "newTemplate" ? 1 : 0, context }),
    check: { by, id: 5 },
  });
});

it("opens a product with a layout of its own by its number and template", () => {
  expect(chosen(BannerType.PRODUCT, { objId: "NP5", objParams: '{"firstProperty":"4","property":12}' })).toMatchObject({
    ...screen(screenName.SERVICE_V2_DETAIL, { product: { no: "NP5", templateId: 12 } }),
    check: { by: "ownLayout", id: "NP5" },
  });
});

it("reads typed links", () => {
  expect(typed("/productdetails?value=12&newTemplate=0")).toMatchObject({
    ...screen(screenName.SERVICE_DETAIL, { product: { id: "12" } }),
    check: { by: "olderTemplate", id: "12" },
  });
  expect(typed("/institutedetails?VALUE=5&type=4&title=%E7%A8%8E")).toMatchObject(
    screen(screenName.COLLEGE_TOPIC_DETAIL, { course: { id: "5", title: "税" } }),
  );
  expect(typed("/productDetailInvestTech?value=5&type=1", { otherParams: '{"type":"VIDEO"}' })).toMatchObject(
    screen(screenName.EDUCATION_MEDIA_DETAIL, { course: { id: "5" } }),
  );
  expect(typed("/discoverAsk.html?value=HD1")).toMatchObject(screen(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: { no: "HD1" } }));
  expect(typed("/bankChannel")).toEqual(screen(screenName.BANK, { context }));
  expect(typed("https://a.example/x?value=1")).toEqual(
    screen(screenName.H5SCREEN, { title: "详情", source: { uri: "https://a.example/x?value=1" } }),
  );
});

it("opens nothing if the target is unclear", () => {
  const { PRODUCT, PRODUCT_COURSE, PRODUCT_CONTENT, PRODUCT_OFFICIAL, INVESTOR_TRAINING } = BannerType;
  const unreadable = [{}, { objParams: "{", otherParams: "{" }, { objParams: "null", otherParams: "[]" }];
  const targets = [
    ...[PRODUCT, PRODUCT_COURSE, INVESTOR_TRAINING].flatMap((category) => unreadable.map((fields) => chosen(category, fields))),
    chosen(PRODUCT_COURSE, { objParams: '{"type":5}' }),
    chosen(PRODUCT_CONTENT, { objId: "x" }),
    chosen(PRODUCT_OFFICIAL),
    ...["", "/constructor?value=1", "javascript:alert('http')", "see http://a.example"].map((url) => typed(url)),
    bannerTarget({ picUrl: "/p", url: "/bankChannel" }, context),
  ];
  expect(targets.filter(Boolean)).toEqual([]);
});
