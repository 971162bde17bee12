import type { Realm } from "@/common/enumType/realms";
import type { State } from "../../seed";
import type { Product } from "../../seed/products";
import type { Share, Subject } from "../../seed/shares";
import type { Visit } from "../../seed/visits";
import { categoryOf, productBy } from "../../selectors/products";
import { sharedSubject } from "../../selectors/shares";
import { allVisitorsOf, type VisitorFigures } from "../../selectors/visitors";

interface WeightedName {
  name: string;
  weight: number;
}

/** Fewer visits say too little about a visitor's interests. */
const MIN_VISITS = 3;

/** Words in a title that belong to each topic. A title can have several topics or none. */
const themes: Readonly<Record<string, RegExp>> = {
  存款理财: /存款|存单|利率|储蓄|现金|应急金|奖金|工资/,
  基金投资: /基金|定投|净值|指数/,
  股票市场: /股|板块|领涨|反弹|大盘/,
  黄金外汇: /黄金|美元|汇率|外币|海外|跨境/,
  保险保障: /保险|保单|保障|保额|重疾|医疗|理赔|年金/,
  养老规划: /养老|退休|社保/,
  财富传承: /传承|遗嘱|信托|家族|企业主|二代/,
  子女教育: /孩子|子女|教育|留学|零花钱|亲子/,
  宏观经济: /央行|制造业|外贸|物价|债|楼市|购房/,
  家庭资产: /家庭|资产|记账|信用卡/,
  健康生活: /体检|健康/,
};

const productRealms = new Set<Realm>(["PRODUCT", "LM", "INS"]);

const productAt = (state: State, { realm, entityId }: Subject): Product | undefined =>
  productRealms.has(realm) ? productBy(state, entityId) : undefined;

function topicsOf(state: State, share: Share): string[] {
  const product = productAt(state, sharedSubject(share));
  if (product) return [categoryOf(state, product).name];
  return Object.keys(themes).filter((theme) => themes[theme]!.test(share.title));
}

const shareOf = ({ shares }: State, { shareId }: Visit): Share => shares.find(({ id }) => id === shareId)!;

/** Counts a visitor's visits by topic, the most frequent first. */
export function interestsOf(state: State, { visits }: VisitorFigures): WeightedName[] {
  if (visits.length < MIN_VISITS) return [];
  return countNames(visits.flatMap((visit) => topicsOf(state, shareOf(state, visit))));
}

/** Counts the adviser's visitors by topic of interest, the most frequent first. */
export const commonInterests = (state: State, adviserId: number): WeightedName[] =>
  countNames(allVisitorsOf(state, adviserId).flatMap((visitor) => interestsOf(state, visitor).map(({ name }) => name)));

/** Returns the products that a visitor has viewed, the longest viewed first. The weight is the time in seconds. */
export function likedProducts(state: State, { visits }: VisitorFigures): WeightedName[] {
  if (visits.length < MIN_VISITS) return [];
  const seconds = new Map<string, number>();
  for (const visit of visits) {
    const product = productAt(state, sharedSubject(shareOf(state, visit)));
    if (product) seconds.set(product.name, (seconds.get(product.name) ?? 0) + visit.seconds);
  }
  return heaviestFirst(seconds);
}

function countNames(names: string[]): WeightedName[] {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  return heaviestFirst(counts);
}

const heaviestFirst = (weights: Map<string, number>): WeightedName[] =>
  [...weights].map(([name, weight]) => ({ name, weight })).toSorted((one, other) => other.weight - one.weight);
