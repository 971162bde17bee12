import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { Headline } from "@/net/records/Headline";
import { loadLatestHeadline } from "./loadLatestHeadline";

const busy = { success: false, msg: "服务繁忙" };
const none = { success: false, msg: "暂无新发布早报" };
const headline = { id: 19 } as Headline;
const isOn = { success: true, data: { HEADLINE: "true" } };

it.each([
  ["the switch can't be read", busy, undefined, busy],
  ["it is off", { success: true, data: { HEADLINE: "false" } }, undefined, none],
  ["it is missing", { success: true, data: {} }, undefined, none],
  ["the paper can't be had", isOn, busy, busy],
  ["there is none", isOn, { success: true, param: {} }, none],
  ["there is one", isOn, { success: true, param: { headline } }, { success: true, data: headline }],
])("answers for the morning paper when %s", async (_case, modules, latest, answer) => {
  vi.spyOn(api, "getMicroMarketing").mockResolvedValue(modules);
  const ask = vi.spyOn(api, "getLatestHeadline").mockReset();
  if (latest) ask.mockResolvedValue(latest);
  expect(await loadLatestHeadline(11)).toEqual(answer);
  expect(ask).toHaveBeenCalledTimes(latest ? 1 : 0);
});
