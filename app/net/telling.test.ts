import { expect, it, vi } from "vitest";
import { takeAnotherChance } from "@/common/anotherChance";
import { api } from "./api";
import { fakeFetch } from "./fakeFetch";
import { telling } from "./telling";

it("tells what is saved, and that nobody knows when no reply has come, but nothing of a refusal", async () => {
  const talk = { customerId: 1001, communicationContent: "下周三到访" };
  const tell = vi.fn<(saved?: object) => void>();
  const add = telling(api.addCommunicationV2, tell);
  fakeFetch({ code: 0 });
  await add(talk);
  fakeFetch({ code: 1, msg: "服务繁忙" });
  await add(talk);
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  await add(talk);
  expect(tell.mock.calls).toEqual([[talk], []]);
  // The network is back.
  takeAnotherChance();
  takeAnotherChance();
  expect(tell.mock.calls).toEqual([[talk], [], []]);
});
