import { beforeEach, expect, it, vi } from "vitest";
import { storage } from "@/storage/storage";
import { signIn } from "@tests/support/screens";
import { momentForward, sendOpenShareRecords } from "./momentForward";

const record = { type: "SHARE_CHAT", "respondent.realm": "ARTICLE" } as const;

/** Returns the reply to a request, or null if the connection breaks. */
const replyTo = vi.fn<(body: string) => object | null>();
const sentIds = () => replyTo.mock.calls.map(([body]) => new URLSearchParams(body).get("id"));

beforeEach(async () => {
  vi.useFakeTimers();
  replyTo.mockReset().mockReturnValue({ success: true });
  vi.stubGlobal("fetch", async (_address: string, { body }: RequestInit) => {
    const reply = replyTo(String(body));
    if (reply) return Response.json(reply);
    throw new TypeError("Failed to fetch");
  });
  await signIn();
});

it("repeats each of several records until the platform has accepted it", async () => {
  replyTo.mockReturnValueOnce(null).mockReturnValueOnce({ success: false, code: 1, msg: "服务繁忙" }).mockReturnValueOnce(null);
  await Promise.all([momentForward({ ...record, id: "s1" }), momentForward({ ...record, id: "s2" })]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1", "s2", "s1", "s2", "s1"]);
  await sendOpenShareRecords();
  expect(replyTo).toHaveBeenCalledTimes(5);
});

it("sends a record again even if the phone has no space to store it", async () => {
  vi.spyOn(storage, "save").mockRejectedValueOnce(new Error("QuotaExceededError"));
  replyTo.mockReturnValueOnce(null);
  await momentForward({ ...record, id: "s1" });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1", "s1"]);
});

it("sends a record only for the adviser who has shared, and for a week at most", async () => {
  replyTo.mockReturnValue(null);
  await momentForward({ ...record, id: "s1" });
  await signIn({ id: 102, token: "t102" });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1"]);
  await signIn();
  await sendOpenShareRecords();
  expect(sentIds()).toEqual(["s1", "s1"]);
  vi.setSystemTime(Date.now() + 8 * 24 * 60 * 60 * 1000);
  await sendOpenShareRecords();
  expect(replyTo).toHaveBeenCalledTimes(2);
});

it("doesn't repeat a record without an id, which would count as another share", async () => {
  replyTo.mockReturnValue(null);
  await momentForward(record);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(replyTo).toHaveBeenCalledOnce();
});
