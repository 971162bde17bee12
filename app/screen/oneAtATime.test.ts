import { expect, it } from "vitest";
import { skipAfterSuccess } from "./oneAtATime";

it("runs one save at a time, again after a refusal or a failure, and never after a success", async () => {
  const results: (() => boolean)[] = [
    () => false,
    () => {
      throw new Error("offline");
    },
    () => true,
  ];
  let sent = 0;
  const save = skipAfterSuccess(async () => results[sent++]!());
  await Promise.all([save(), save()]);
  expect(sent).toBe(1);
  await expect(save()).rejects.toThrow("offline");
  await Promise.all([save(), save()]);
  await save();
  expect(sent).toBe(3);
});
