// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import type { SearchSection } from "@/net/records/SearchSection";
import { requestBy } from "../platform/requestBy";
import type { RequestContext } from "../platform/RequestContext";
import { example } from "../seed/examples";
import { search } from "./search";

const CUSTOMERS = 5;

let request: RequestContext;

beforeEach(() => void (request = requestBy()));

const sectionsOf = (queryString: string) => search.searchAll!({ type: 1, queryString }, request) as SearchSection[];

it("shows the first matches of a kind and counts them all", () => {
  const own = request.state.customers.filter(({ adviserId, former }) => adviserId === example.adviser.id && !former);
  const found = sectionsOf("138").find(({ type }) => type === CUSTOMERS)!;
  expect(found).toMatchObject({ hasMore: true, totalCount: own.length, data: { length: 3 } });
  expect(sectionsOf("没有这样的东西")).toEqual([]);
});

it("finds only the adviser's current customers", () => {
  const { customers } = request.state;
  const others = [customers.find(({ former }) => former)!, customers.find(({ adviserId }) => adviserId !== example.adviser.id)!];
  for (const { mobile } of others) expect(sectionsOf(mobile)).toEqual([]);
});
