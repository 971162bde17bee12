/*
 * Takes `loadLatestHeadline` through each of its outcomes with both requests stubbed. A row holds
 * the case, the reply about the switch, the reply about the paper and the expected result.
 */
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { Headline } from "@/net/records/Headline";
import { loadLatestHeadline } from "./loadLatestHeadline";

const busy = { success: false, msg: "服务繁忙" };
const none = { success: false, msg: "暂无新发布早报" };
const headline = { id: 19 } as Headline;
/**
 * The switch is text, not a boolean, so "false" would be truthy and has a row of its own.
 */
const isOn = { success: true, data: { HEADLINE: "true" } };

it.each([
  ["the enterprise's switch can't be loaded", busy, undefined, busy],
  ["the switch is off", { success: true, data: { HEADLINE: "false" } }, undefined, none],
  ["the switch is missing", { success: true, data: {} }, undefined, none],
  ["the paper can't be loaded", isOn, busy, busy],
  ["there is no paper", isOn, { success: true, param: {} }, none],
  ["there is a paper", isOn, { success: true, param: { headline } }, { success: true, data: headline }],
])("returns the morning paper or an error if %s", async (_case, modules, latest, answer) => {
  vi.spyOn(api, "getMicroMarketing").mockResolvedValue(modules);
  // Resetting clears the count of the previous row, which the last check relies on.
  const load = vi.spyOn(api, "getLatestHeadline").mockReset();
  if (latest) load.mockResolvedValue(latest);
  expect(await loadLatestHeadline(11)).toEqual(answer);
  // A row without a second reply also proves that the paper isn't requested when the switch
  // already settles the answer.
  expect(load).toHaveBeenCalledTimes(latest ? 1 : 0);
});
