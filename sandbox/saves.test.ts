// @vitest-environment node
import { isDeepStrictEqual } from "node:util";
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { catalogue } from "@/net/catalogue";
import { answers } from "./answers";
import { ownCustomer } from "./answers/customers/ownCustomer";
import { changingCalls, now, queries, type ChangingCallName } from "./exampleCalls";
import { Refusal } from "./platform/Refusal";
import { requestBy } from "./platform/requestBy";
import { RequestContext } from "./platform/RequestContext";
import type { CallName } from "./platform/routes";
import type { State } from "./seed";
import { example } from "./seed/examples";
import { freePlaces } from "./selectors/activities";

let request: RequestContext;
let seeded: State;
let before: (string | undefined)[];

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ["Date"], now });
  const { platform, origins, session } = requestBy();
  const picture = new File(["picture"], "picture.png", { type: "image/png" });
  request = new RequestContext(platform, origins, { session, sent: {}, files: [picture], page: { number: 1, size: 1000 } });
  await send("setWechat", { userId: example.adviser.id, wechat: "tavix" });
  await send("investorEducationFavor", changingCalls.investorEducationCancelFavor[0]!);
  // Verified customers can't be renamed.
  for (const { id } of changingCalls.updateCustomer) {
    ownCustomer(request.state, example.adviser.id, id).authStatus = enumType.customerAuthStatus.NONE;
  }
  // Leaves one place, so that the examples fill the activity.
  const activity = request.state.activities.find(({ no }) => no === example.activityNo)!;
  activity.places! -= freePlaces(request.state, activity) - 1;
  seeded = structuredClone(request.state);
  before = await answerAll();
});

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"], now });
  Object.assign(request.state, structuredClone(seeded));
});

async function send(name: CallName, sent: object): Promise<unknown> {
  const answer = answers[name];
  if (!answer) throw new Error(`The sandbox has no reply to ${name}.`);
  return answer({ ...sent }, request);
}

const queryCases = Object.entries(queries).flatMap(([name, records]) => records.map((sent) => [name as CallName, sent] as const));

/** Returns the reply to each query, or undefined if it is refused. */
const answerAll = () =>
  Promise.all(
    queryCases.map(async ([name, sent]) => {
      try {
        return JSON.stringify(await send(name, sent));
      } catch (error) {
        if (error instanceof Refusal) return undefined;
        throw error;
      }
    }),
  );

it("has a reply to each example", () => {
  expect(queryCases.filter((_, index) => before[index] === undefined)).toEqual([]);
});

it("changes no records for queries that aren't declared with changes(…)", async () => {
  for (const [name, sent] of queryCases) if (!(name in changingCalls)) await send(name, sent);
  expect(request.state).toEqual(seeded);
});

/**
 * Returns the queries whose reply has changed. Queries that are now refused don't count, because their record was deleted
 * and its screen closes.
 */
async function changedBy(name: ChangingCallName, sent: object): Promise<CallName[]> {
  Object.assign(request.state, structuredClone(seeded));
  await send(name, sent);
  if (catalogue[name].options.saves && isDeepStrictEqual(request.state, seeded))
    throw new Error(`The example of ${name} changes no records.`);
  const after = await answerAll();
  return queryCases.flatMap(([query], index) => (after[index] === undefined || after[index] === before[index] ? [] : [query]));
}

it.each(Object.keys(changingCalls) as ChangingCallName[])("%s declares all calls whose data it changes", async (name) => {
  const missing = new Set<string>();
  for (const sent of changingCalls[name]) for (const query of await changedBy(name, sent)) missing.add(query);
  for (const named of catalogue[name].changes) missing.delete(named);
  expect([...missing]).toEqual([]);
});
