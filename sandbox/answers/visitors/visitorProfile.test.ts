// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";
import { Platform } from "../../platform/Platform";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { visitorProfile } from "./visitorProfile";

let platform: Platform;
beforeEach(() => {
  platform = new Platform();
});

const visitor = { wechatInfoId: String(example.visitor.wechatId) };
const full = { wechatInfoId: String(example.visitorWithAllTags.wechatId) };
const by = (adviser: { id: number }) => requestBy(adviser.id, platform);
const tagsOf = (sent: typeof visitor, adviser: { id: number } = example.adviser) =>
  visitorProfile.getInvestorTagList!(sent, by(adviser)) as VisitorTag[];
const categoriesOf = (sent: typeof visitor) =>
  visitorProfile.getInvestorTagCategoryList!(sent, by(example.adviser)) as VisitorTagCategory[];
const freeTag = (sent: typeof visitor) =>
  categoriesOf(sent)
    .flatMap(({ tags }) => tags!)
    .find(({ highlight, visible }) => visible && !highlight)!;

it("shows an adviser's tags for a visitor only to her, in the order of the categories", () => {
  const colleagues = tagsOf(visitor, example.colleague);
  const before = tagsOf(visitor);
  const tag = freeTag(visitor);
  visitorProfile.investorTagBind!({ ...visitor, tagId: tag.id }, by(example.adviser));
  expect(tagsOf(visitor).map(({ id }) => id)).toEqual([...before, tag].map(({ id }) => id).toSorted());
  expect(tagsOf(visitor, example.colleague)).toEqual(colleagues);
  visitorProfile.investorTagUnbind!({ ...visitor, tagId: tag.id }, by(example.adviser));
  expect(tagsOf(visitor)).toEqual(before);
});

it("refuses a ninth tag, and a tag that the enterprise has withdrawn", () => {
  const bind = (sent: typeof visitor, tagId: number) => () => visitorProfile.investorTagBind!({ ...sent, tagId }, by(example.adviser));
  expect(tagsOf(full)).toHaveLength(8);
  expect(bind(full, freeTag(full).id)).toThrow("最多可添加8个标签");
  expect(bind(visitor, categoriesOf(visitor).at(-1)!.tags!.at(-1)!.id)).toThrow("该标签已停用");
});
