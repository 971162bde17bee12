import { expect, it } from "vitest";
import { LatestRequest } from "@/common/LatestRequest";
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

it("accepts only the reply to the newest request, and repeats that one for further pages", async () => {
  const latest = new LatestRequest<string>();
  const old = latest.run("王", (params) => new Promise<string>((reply) => setTimeout(reply, 5, params)));
  expect(await latest.run("王芳", async (params) => params)).toBe("王芳");
  expect(await old).toBeUndefined();
  expect(await latest.repeat(async (params) => `${params}, 2`)).toBe("王芳, 2");
});
