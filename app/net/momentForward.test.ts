import { beforeEach, expect, it, vi } from "vitest";
import { storage } from "@/storage/storage";
import { signIn } from "@tests/support/screens";
import { momentForward, sendOpenShareRecords } from "./momentForward";

const record = { type: "SHARE_CHAT", "respondent.realm": "ARTICLE" } as const;

/** What left, and what becomes of it: null when the line breaks. */
const line = vi.fn<(body: string) => object | null>();
const sentIds = () => line.mock.calls.map(([body]) => new URLSearchParams(body).get("id"));

beforeEach(async () => {
  vi.useFakeTimers();
  line.mockReset().mockReturnValue({ success: true });
  vi.stubGlobal("fetch", async (_address: string, { body }: RequestInit) => {
    const reply = line(String(body));
    if (reply) return Response.json(reply);
    throw new TypeError("Failed to fetch");
  });
  await signIn();
});

it("sends a record until the platform has it, and several without losing one", async () => {
  line.mockReturnValueOnce(null).mockReturnValueOnce({ success: false, code: 1, msg: "服务繁忙" }).mockReturnValueOnce(null);
  await Promise.all([momentForward({ ...record, id: "s1" }), momentForward({ ...record, id: "s2" })]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1", "s2", "s1", "s2", "s1"]);
  await sendOpenShareRecords();
  expect(line).toHaveBeenCalledTimes(5);
});

it("sends a record again also on a phone that has no room for it", async () => {
  vi.spyOn(storage, "save").mockRejectedValueOnce(new Error("QuotaExceededError"));
  line.mockReturnValueOnce(null);
  await momentForward({ ...record, id: "s1" });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1", "s1"]);
});

it("leaves a record to the adviser who has shared, for a week", async () => {
  line.mockReturnValue(null);
  await momentForward({ ...record, id: "s1" });
  await signIn({ id: 102, token: "t102" });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sentIds()).toEqual(["s1"]);
  await signIn();
  await sendOpenShareRecords();
  expect(sentIds()).toEqual(["s1", "s1"]);
  vi.setSystemTime(Date.now() + 8 * 24 * 60 * 60 * 1000);
  await sendOpenShareRecords();
  expect(line).toHaveBeenCalledTimes(2);
});

it("doesn't repeat what the platform couldn't tell from another share", async () => {
  line.mockReturnValue(null);
  await momentForward(record);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(line).toHaveBeenCalledOnce();
});
