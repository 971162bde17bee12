// @vitest-environment node
import { expect, it } from "vitest";
import { newAdviser } from "../seed/advisers";
import { example } from "../seed/examples";
import { Platform } from "./Platform";

it("keeps sign-ins and new accounts when another platform replaces it", () => {
  const before = new Platform();
  before.state.advisers.push(newAdviser(900, "13900139000", "digest", Date.now()));
  const signIns = [example.adviser.id, 900].map((id) => before.sessions.signIn(id));
  // Emptying the old list shows that customers are created again: if the new platform took over
  // this array, the last expectation would fail.
  before.state.customers.length = 0;

  const after = new Platform(before);
  expect(signIns.map(({ token }) => after.sessions.authenticate(token))).toEqual(signIns);
  // `appKeyOf` refuses a session without an adviser, so 900 passes only if its account was carried
  // over.
  expect(signIns.map((session) => after.appKeyOf(session))).toEqual(signIns.map((session) => before.appKeyOf(session)));
  expect(after.state.customers.length).toBeGreaterThan(0);
});
