/*
 * Checks which share targets each form of `shareChannel` allows. The numbers are added up as bits,
 * so `[1, 2]` and `[3]` offer the same, and a string counts as no channels.
 */
import { expect, it } from "vitest";
import type { Activity } from "@/net/records/Activity";
import { shareActionsOf } from "./shareActionsOf";

it.each<[channels: unknown, offered: string[]]>([
  [[1], ["微信好友"]],
  [[2], ["朋友圈"]],
  [
    [1, 2],
    ["微信好友", "朋友圈"],
  ],
  [[3], ["微信好友", "朋友圈"]],
  [[], []],
  [undefined, []],
  ["1,2", []],
])("with the channels %j, offers %j and always a poster", (shareChannel, offered) => {
  const names = shareActionsOf({ shareChannel } as Activity).map(({ name }) => name);
  expect(names).toEqual(["分享到:", ...offered, "生成海报", "取消"]);
});
