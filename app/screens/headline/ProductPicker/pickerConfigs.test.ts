import { beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { api } from "@/net/api";
import { adviser } from "@tests/support/screens";
import type { Choice } from "./Choice";
import { pickerConfigs } from "./pickerConfigs";
import type { ProductPickerParams } from "./ProductPickerParams";

const { kro, ins, business, activity, morningPaper, forwardAssist, shortVideo, content } = enumType.type;

const investment = { id: 20001, name: "稳盈季季鑫", firstProperty: 1 };
const affairs = { id: 30001, name: "家族办公室", firstProperty: 2 };
const insurance = { id: 40001, name: "康佑一生", firstProperty: 3 };
const configured = { id: "NP50001", name: "启航混合策略", firstProperty: 4 };
const all = [investment, affairs, insurance, configured];
const categories = [{ name: "精选", prds: all }];

const answers = {
  getProductCategoryList: categories,
  getProductCategoryWithFirstProperty: categories,
  getProductListAll: [{ ...investment, categoryName: "精选" }, affairs],
  getProductListWithFirstProperty: [{ ...investment, categoryName: "精选" }, affairs],
  getActivityList: [{ no: "HD140001", name: "亲子财商营" }],
  marketingPageAddService: undefined,
  setOwnerEntryBatchArticle: undefined,
  saveOwnerEntryBatchContent: undefined,
  courseAddProduct: undefined,
};
type CallName = keyof typeof answers;

/** The calls that the pickers have sent, with their parameters. */
let sent: [CallName, unknown][];

beforeEach(() => {
  sent = [];
  for (const name of Object.keys(answers) as CallName[]) {
    const answer = async (record: unknown) => {
      sent.push([name, record]);
      return { success: true, data: answers[name] };
    };
    vi.spyOn(api, name).mockImplementation(answer as never);
  }
});

const page = { pageNo: 1, pageSize: 20 };
const offered = { share: true, appSearch: true, ...page };
const ofFamily = (firstProperty: number): typeof sent => [
  ["getProductCategoryWithFirstProperty", { ...offered, firstProperty }],
  ["getProductListWithFirstProperty", { ...offered, firstProperty, prdName: "鑫" }],
];
const ofAll: typeof sent = [
  ["getProductCategoryList", offered],
  ["getProductListAll", { ...offered, prdName: "鑫" }],
];
const activitySearch: (typeof sent)[0] = ["getActivityList", { name: "鑫", scope: "ALL", shareCfg: 1, ...page }];

it.each([
  ["investments", kro, ofFamily(1)],
  ["insurances", ins, ofFamily(3)],
  ["affairs", business, ofFamily(2)],
  ["activities", activity, [activitySearch, activitySearch]],
  ["the morning paper", morningPaper, ofAll],
  ["forwarded articles", forwardAssist, ofAll],
  ["a short video", shortVideo, ofAll],
  ["an article", content, ofAll],
])("loads the list and the search results for %s", async (_caller, type, expectedCalls) => {
  const { list, search = list } = pickerConfigs[type];
  const query = { keyword: "鑫", ...page };
  const rows = [await list(query, adviser), await search(query, adviser)].map(({ data }) => data);
  expect(sent).toEqual(expectedCalls);
  const activities = [{ id: "HD140001", name: "亲子财商营" }];
  const found = [
    { ...investment, note: "精选" },
    { ...affairs, note: "-" },
  ];
  expect(rows).toEqual(type === activity ? [activities, activities] : [[categories], found]);
});

const paper = { position: "ARTICLE", positionEntity: { realm: "HEADLINE", entityId: 190007 } };
const article = { position: "ARTICLE", positionEntity: { realm: "ARTICLE", entityId: "a1" } };
const forwarded = { position: "OWNER_CONTENT" };
const entryOnCard = (realm: string, entityId: number | string) => ({ position: "LEADS", entity: { realm, entityId } });
const entriesOfAll = (place: object) => [
  { ...place, entity: { realm: "PRODUCT", entityId: 20001 } },
  { ...place, entity: { realm: "LM", entityId: 30001 } },
  { ...place, entity: { realm: "INS", entityId: 40001 } },
  { ...place, entity: { realm: "PRODUCT", entityId: "NP50001" }, realmVersion: "PRODUCT_V1" },
];
const investments = [{ ...entryOnCard("PRODUCT", "NP50001"), realmVersion: "PRODUCT_V1" }, entryOnCard("PRODUCT", 20009)];
const added = { entCourseId: 260001, firstProperty: 4, productNo: "NP50001", faId: 101, entId: 11 };

/** Choices that are no longer listed have only an id. */
it.each<[params: ProductPickerParams, chosen: Choice[], call: CallName, record: object]>([
  [{ type: kro }, [configured, { id: 20009 }], "marketingPageAddService", { realm: "PRODUCT", entry: investments }],
  [{ type: ins }, [{ id: 40009 }], "marketingPageAddService", { realm: "INS", entry: [entryOnCard("INS", 40009)] }],
  [{ type: business }, [affairs], "marketingPageAddService", { realm: "LM", entry: [entryOnCard("LM", 30001)] }],
  [{ type: activity }, [{ id: "HD1" }], "marketingPageAddService", { realm: "ACTIVITY", entry: [entryOnCard("ACTIVITY", "HD1")] }],
  [{ type: morningPaper, entityId: 190007 }, all, "setOwnerEntryBatchArticle", { ...paper, entry: entriesOfAll(paper) }],
  [{ type: forwardAssist }, all, "saveOwnerEntryBatchContent", { ...forwarded, entry: entriesOfAll(forwarded) }],
  [{ type: shortVideo, realm: 260001, ids: [20002] }, [configured], "courseAddProduct", added],
  [{ type: content, entityId: "a1" }, all, "setOwnerEntryBatchArticle", { ...article, entry: entriesOfAll(article) }],
])("saves what is chosen for %o", async (params, chosen, call, record) => {
  await pickerConfigs[params.type].save(chosen, params, adviser);
  expect(sent).toEqual([[call, record]]);
});
