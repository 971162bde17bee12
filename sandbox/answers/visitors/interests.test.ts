// @vitest-environment node
import { expect, it } from "vitest";
import type { VisitorPreference } from "@/net/records/Visitor";
import { recordVisit } from "../../changes/recordVisit";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import type { Share } from "../../seed/shares";
import { interests } from "./interests";

/**
 * The replies carry their lists as JSON text inside a field.
 */
const read = (text: unknown) => JSON.parse(String(text)) as VisitorPreference[];

it("returns a visitor's interests from the third visit on", () => {
  const request = requestBy();
  const { state, adviser } = request;
  // The product's topic is its category, the article's title matches two themes (退休 and 信托), and
  // the title of the card matches none.
  const shared: Pick<Share, "realm" | "title" | "entityId">[] = [
    { realm: "PRODUCT", entityId: example.investmentProduct.outId, title: "" },
    { realm: "ARTICLE", entityId: "a1", title: "退休之后，家族信托怎么用" },
    { realm: "MICROMARKETING", title: "我的智能名片" },
  ];
  // The ids become s0, s1 and s2, which the visits below refer to.
  const shares = shared.map((one, index): Share => ({ id: `s${index}`, adviserId: adviser.id, time: 0, channel: "SHARE", ...one }));
  state.shares.push(...shares);
  const common = () => read((interests.marketingUserPreferNum!({}, request) as { statistic: string }).statistic);
  const countInterested = (topic: string) => common().find(({ name }) => name === topic)?.weight ?? 0;
  // Taken before the first visit, since the seed may already hold visitors with this interest.
  const before = Number(countInterested("养老规划"));

  // The first visit, which also gives the visitor id that the next two reuse.
  const { visitorId } = recordVisit(state, "s0")!;
  const unionId = state.visitors.find(({ id }) => id === visitorId)!.unionid;
  const preferences = () => ({
    ...interests.getUserPrefer!({ unionId }, request),
    ...interests.marketingUserPreferProduct!({ unionId }, request),
  });
  // The second visit is still one short of the minimum, so both lists stay empty.
  state.visits.push({ viewId: 1, shareId: "s1", visitorId, time: 1, seconds: 20 });
  expect(preferences()).toEqual({ tags: "[]", products: "[]" });

  // The card adds no topic, but its visit counts as the third and makes the earlier two show.
  state.visits.push({ viewId: 2, shareId: "s2", visitorId, time: 2, seconds: 20 });
  const { tags, products } = preferences() as Record<string, string>;
  expect(read(tags).map(({ tag }) => tag)).toEqual(expect.arrayContaining(["固定收益", "养老规划", "财富传承"]));
  // Three topics of equal weight are rounded to 0.3333 each and add up to 0.9999, hence the
  // tolerance.
  expect(read(tags).reduce((sum, { weight }) => sum + Number(weight), 0)).toBeCloseTo(1, 3);
  expect(read(products)).toEqual([{ name: example.investmentProduct.name, weight: "较弱" }]);
  // Rises by one because visitors are counted here, not their visits.
  expect(countInterested("养老规划")).toBe(before + 1);
});
