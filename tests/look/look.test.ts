import { expect, it } from "vitest";
import { lookAtAll } from "./lookAt";

it("opens every screen without an error", async () => {
  const findings = await lookAtAll();
  expect(findings.length).toBeGreaterThan(0);
  expect(findings.filter(({ problems }) => problems.length > 0)).toEqual([]);
}, 1_200_000);
