/*
 * Tests two helpers for requests: one keeps a form from being sent twice, the other drops replies
 * to outdated questions.
 */
import { expect, it } from "vitest";
import { LatestRequest } from "@/common/LatestRequest";
import { submitOnce } from "./submitOnce";

it("saves once at a time, again after a refusal or a failure, and never after a success", async () => {
  // The replies in turn: a refusal, a failure, a success. There is none for a fourth request.
  const answers: (() => boolean)[] = [
    () => false,
    () => {
      throw new Error("offline");
    },
    () => true,
  ];
  let sent = 0;
  const save = submitOnce(async () => answers[sent++]!());
  await Promise.all([save(), save()]);
  expect(sent).toBe(1);
  await expect(save()).rejects.toThrow("offline");
  await Promise.all([save(), save()]);
  await save();
  // Six calls led to three requests: two came while another was running, and the last followed the
  // success.
  expect(sent).toBe(3);
});

it("takes the reply to the newest question, whichever comes last, and asks further pages of that one", async () => {
  const latest = new LatestRequest<string>();
  // Replies after 5 ms, when the newer question already has its answer, and so yields `undefined`.
  const old = latest.run("王", (question) => new Promise<string>((reply) => setTimeout(reply, 5, question)));
  expect(await latest.run("王芳", async (question) => question)).toBe("王芳");
  expect(await old).toBeUndefined();
  expect(await latest.repeat(async (question) => `${question}, 2`)).toBe("王芳, 2");
});
