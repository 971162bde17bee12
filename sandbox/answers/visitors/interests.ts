/*
 * Answers what visitors are interested in: one visitor's topics, one visitor's products, and the
 * most common topics among the adviser's visitors. The calculation is left to interestsOf.ts; here
 * its weights become shares, level names or a shortened list, sent as JSON text. An unknown
 * visitor gets empty lists, not a refusal.
 */
import type { visitors as calls } from "@/net/calls/visitors";
import type { RequestContext } from "../../platform/RequestContext";
import { allVisitorsOf, type VisitorFigures } from "../../selectors/visitors";
import { answersFor } from "../answersFor";
import { commonInterests, interestsOf, likedProducts } from "./interestsOf";

/** Names for a visitor's interest in a product, by the seconds spent on it. */
const levels = [
  { from: 300, name: "较高" },
  { from: 60, name: "一般" },
  { from: 0, name: "较弱" },
] as const;

/** Number of bars that fit into the chart. */
const MAX_TOPICS = 12;

export const interests = answersFor<typeof calls>({
  getUserPrefer({ unionId }, request) {
    const visitor = visitorOf(request, unionId);
    const topics = visitor ? interestsOf(request.state, visitor) : [];
    const total = topics.reduce((sum, { weight }) => sum + weight, 0);
    // Turns counts into shares of 1: counts of 2 and 1 give 0.6667 and 0.3333. Without topics the
    // total is 0, but then nothing is divided.
    return { tags: JSON.stringify(topics.map(({ name, weight }) => ({ tag: name, weight: Number((weight / total).toFixed(4)) }))) };
  },

  marketingUserPreferProduct({ unionId }, request) {
    const visitor = visitorOf(request, unionId);
    const products = visitor ? likedProducts(request.state, visitor) : [];
    // Relies on levels running from the highest down: 60 seconds give 一般, 59 give 较弱.
    const levelOf = (seconds: number) => levels.find(({ from }) => seconds >= from)!.name;
    return { products: JSON.stringify(products.map(({ name, weight }) => ({ name, weight: levelOf(weight) }))) };
  },

  marketingUserPreferNum: (_sent, { state, adviser }) => ({
    statistic: JSON.stringify(commonInterests(state, adviser.id).slice(0, MAX_TOPICS)),
  }),
});

/**
 * Searches only this adviser's visitors, so the unionId of somebody else's visitor finds nothing.
 */
const visitorOf = ({ state, adviser }: RequestContext, unionId?: string): VisitorFigures | undefined =>
  allVisitorsOf(state, adviser.id).find(({ visitor }) => visitor.unionid === unionId);
