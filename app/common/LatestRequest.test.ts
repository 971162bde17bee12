/*
 * Overlaps requests on one shared counter to see which replies survive.
 */
import { expect, it } from "vitest";
import { LatestRequest } from "./LatestRequest";

it("accepts only the reply to the newest request, and none after it was cancelled", async () => {
  const latest = new LatestRequest();
  const slow = () => new Promise<string>((reply) => setTimeout(reply, 5, "王"));
  const old = latest.run(slow);
  expect(await latest.run(async () => "王芳")).toBe("王芳");
  // This request has number 1, but the newest is 2, so its late reply is dropped.
  expect(await old).toBeUndefined();
  const cancelled = latest.run(slow);
  latest.cancel();
  expect(await cancelled).toBeUndefined();
});
