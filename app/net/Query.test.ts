import { expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import { signIn } from "@tests/support/screens";
import { api } from "./api";
import type { ApiResult } from "./call";
import { fakeFetch } from "./fakeFetch";
import { invalidate, invalidateAll } from "./liveData";
import { Query } from "./Query";
import { dependsOn } from "./sourceCalls";

const settle = () => new Promise((done) => setTimeout(done));

function queryWithHeldReplies() {
  const replies: ((reply: ApiResult<string>) => void)[] = [];
  const query = new Query(() => {
    dependsOn("getComRecord");
    return new Promise<ApiResult<string>>((done) => replies.push(done));
  });
  return { replies, query, stop: query.subscribe(() => {}) };
}

it("tries again by itself at growing intervals after a lost reply", async () => {
  vi.useFakeTimers();
  const send = vi.fn<() => Promise<ApiResult<string>>>().mockResolvedValue({ success: false });
  const stop = new Query(send).subscribe(() => {});
  await vi.advanceTimersByTimeAsync(16_000);
  expect(send).toHaveBeenCalledTimes(3);
  send.mockResolvedValue({ success: true, data: "" });
  await vi.advanceTimersByTimeAsync(120_000);
  expect(send).toHaveBeenCalledTimes(4);
  stop();
});

it("waits longer and longer, even if several queries have failed or others get replies", async () => {
  vi.useFakeTimers();
  const send = vi.fn<() => Promise<ApiResult<string>>>().mockResolvedValue({ success: false });
  const stops = [new Query(send), new Query(send)].map((query) => query.subscribe(() => {}));
  const other = new Query(async () => ({ success: true, data: "" }));
  for (let seconds = 0; seconds < 34; seconds += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    await other.reload();
  }
  expect(send).toHaveBeenCalledTimes(2 * 3);
  stops.forEach((stop) => stop());

  // The pause between retries starts at its minimum again for the next screen.
  const stop = new Query(send).subscribe(() => {});
  await vi.advanceTimersByTimeAsync(6000);
  expect(send).toHaveBeenCalledTimes(2 * 3 + 2);
  stop();
});

it("waits longer and longer for a service that hangs, while others reply", async () => {
  vi.useFakeTimers();
  const send = vi.fn<() => Promise<ApiResult<string>>>(() => new Promise((done) => setTimeout(() => done({ success: false }), 15_000)));
  const stop = new Query(send).subscribe(() => {});
  const other = new Query(async () => ({ success: true, data: "" }));
  for (let seconds = 0; seconds < 120; seconds += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    await other.reload();
  }
  // After 0, 20, 45 and 80 seconds.
  expect(send).toHaveBeenCalledTimes(4);
  stop();
});

it("loads again for a new subscriber, even if the request for the last one is still pending", async () => {
  const { replies, query, stop } = queryWithHeldReplies();
  stop();
  const stopAgain = query.subscribe(() => {});
  replies[1]!({ success: true, data: "new" });
  replies[0]!({ success: true, data: "old" });
  await settle();
  expect(query.data).toBe("new");
  stopAgain();
});

it("reloads on a new day, but not while the app is hidden", async () => {
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23, 58) });
  const isHidden = vi.spyOn(document, "hidden", "get").mockReturnValue(false);
  const send = vi.fn<() => Promise<ApiResult<number>>>(async () => {
    dependsOn("getMyTeam");
    return { success: true, data: new Date().getFullYear() };
  });
  const query = new Query(send);
  const stop = query.subscribe(() => {});
  await vi.advanceTimersByTimeAsync(3 * 60_000);
  expect([query.data, send.mock.calls.length]).toEqual([2027, 2]);
  isHidden.mockReturnValue(true);
  await vi.advanceTimersByTimeAsync(24 * 60 * 60_000);
  expect(send).toHaveBeenCalledTimes(2);
  isHidden.mockReturnValue(false);
  document.dispatchEvent(new Event("visibilitychange"));
  expect(send).toHaveBeenCalledTimes(3);
  stop();
});

it("sends equal requests of the same moment once, and again after a save", async () => {
  await signIn();
  const sent = fakeFetch({ code: 0, value: { name: "林晓峰" } });
  const queries = [new Query(() => api.getMyInfo()), new Query(() => api.getMyInfo())];
  const stops = queries.map((query) => query.subscribe(() => {}));
  invalidate("getMyInfo");
  await Promise.all(queries.map((query) => query.loadIfNeeded()));
  expect([sent.length, ...queries.map(({ data }) => data?.name)]).toEqual([2, "林晓峰", "林晓峰"]);
  stops.forEach((stop) => stop());
});

it("reports a call after an await that dependsOn hasn't named", async () => {
  await signIn();
  fakeFetch({ code: 0 });
  const report = vi.spyOn(console, "error").mockImplementation(() => {});
  const query = new Query(async () => {
    await api.getMessageSetting({});
    return api.getComRecord({ value: 1 });
  });
  expect(await query.reload()).toMatchObject({ error: { success: false } });
  expect(String(report.mock.calls[0])).toContain('dependsOn("getComRecord")');
});

it("first loads the data of the screen in front", async () => {
  const sent: string[] = [];
  const stops = ["beneath", "in front"].map((screen) =>
    new Query(async () => {
      dependsOn("getComRecord");
      return { success: true, data: sent.push(screen) };
    }).subscribe(() => {}),
  );
  await settle();
  invalidate("getComRecord");
  expect(sent.slice(2)).toEqual(["in front", "beneath"]);
  stops.forEach((stop) => stop());
});

it("doesn't repeat a request that is still pending when others are repeated", async () => {
  const { replies, query, stop } = queryWithHeldReplies();
  replies[0]!({ success: false });
  await settle();
  retryAll();
  retryAll();
  expect(replies).toHaveLength(2);
  replies[1]!({ success: true, data: "late" });
  await settle();
  expect(query.data).toBe("late");
  stop();
});

it("loads again what changes during the first request, and drops the earlier reply", async () => {
  const { replies, query, stop } = queryWithHeldReplies();
  invalidate("getComRecord");
  const current = query.loadIfNeeded();
  replies[0]!({ success: true, data: "old" });
  await settle();
  expect(query.data).toBeUndefined();
  replies[1]!({ success: true, data: "new" });
  expect(await current).toMatchObject({ data: "new" });
  expect(replies).toHaveLength(2);
  stop();
});

it("loads slow data despite frequent push messages, and reloads them afterwards", async () => {
  vi.useFakeTimers();
  const { replies, query, stop } = queryWithHeldReplies();
  for (let seconds = 0; seconds < 10; seconds += 1) {
    invalidateAll();
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(replies).toHaveLength(1);
  replies[0]!({ success: true, data: "before" });
  await vi.advanceTimersByTimeAsync(1000);
  expect(query.data).toBe("before");
  expect(replies).toHaveLength(2);
  replies[1]!({ success: true, data: "after" });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(query.data).toBe("after");
  expect(replies).toHaveLength(2);
  stop();
});

it("keeps the data when a reload fails, and repeats only what got no reply, until it has succeeded", async () => {
  const send = vi.fn<() => Promise<ApiResult<string[]>>>().mockResolvedValue({ success: true, data: ["a", "b"] });
  const query = new Query(() => {
    dependsOn("getComRecord");
    return send();
  });
  const stop = query.subscribe(() => {});
  await settle();
  send.mockResolvedValue({ success: false, msg: "网络连接失败" });
  invalidate("getComRecord");
  await settle();
  expect(query.getState()).toMatchObject({ data: ["a", "b"], error: { msg: "网络连接失败" } });
  query.setData((rows) => rows.filter((row) => row !== "b"));
  expect(query.data).toEqual(["a"]);

  send.mockResolvedValue({ success: true, data: ["c"] });
  for (let attempts = 0; attempts < 2; attempts += 1) {
    retryAll();
    await settle();
  }
  expect([send.mock.calls.length, query.getState()]).toEqual([3, { data: ["c"], isPending: false }]);

  send.mockResolvedValue({ success: false, code: 5 });
  invalidate("getComRecord");
  await settle();
  retryAll();
  stop();
  invalidate("getComRecord");
  expect([send.mock.calls.length, query.data]).toEqual([4, ["c"]]);
});

it("removes the data of earlier parameters when those of the newer ones can't be loaded", async () => {
  const send = vi.fn<() => Promise<ApiResult<string>>>().mockResolvedValue({ success: true, data: "上海" });
  const query = new Query(send);
  const stop = query.subscribe(() => {});
  await settle();
  send.mockResolvedValue({ success: false });
  const restarted = query.reloadOrClear();
  expect(query.data).toBe("上海");
  expect((await restarted).data).toBeUndefined();

  send.mockResolvedValueOnce({ success: true, data: "杭州" });
  await query.reload();
  expect((await query.reload()).data).toBe("杭州");
  stop();
});

it("notices which calls it sends, and reloads after a save that changes their data", async () => {
  await signIn();
  const requests = fakeFetch();
  const talks = new Query(() => api.getComRecord({ value: 1 }));
  const source = new Query(() => api.getCustomerChannel());
  const stops = [talks, source].map((query) => query.subscribe(() => {}));
  await Promise.all([talks.loadIfNeeded(), source.loadIfNeeded()]);
  await api.addCommunicationV2({ customerId: 1, communicationContent: "下周三到访" });
  await talks.loadIfNeeded();
  expect(requests).toHaveLength(4);
  stops.forEach((stop) => stop());
});

it("begins again with the shortest pause once nothing is missing any more", async () => {
  vi.useFakeTimers();
  const send = vi.fn<() => Promise<ApiResult<string>>>().mockResolvedValue({ success: false });
  const query = new Query(send);
  const stop = query.subscribe(() => {});
  await vi.advanceTimersByTimeAsync(40_000);
  send.mockResolvedValue({ success: true, data: "" });
  await vi.advanceTimersByTimeAsync(60_000);
  send.mockClear().mockResolvedValue({ success: false });
  await query.reload();
  await vi.advanceTimersByTimeAsync(6000);
  expect(send).toHaveBeenCalledTimes(2);
  stop();
});
