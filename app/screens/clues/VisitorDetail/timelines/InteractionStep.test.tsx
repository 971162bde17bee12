/*
 * Renders one timeline step for each row of the table and compares the text of the whole page, so
 * wording, order of the figures and number formats are checked together.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import { InteractionStep } from "./InteractionStep";

const title = "稳盈一号";

it.each<[BrowseRecord, string]>([
  [
    { type: "VIEW", realm: "PRODUCT", title, duration: 3725, accessCount: 3 },
    "浏览了：产品：稳盈一号浏览时长：01小时02分05秒浏览次数：3次",
  ],
  [{ type: "VIEW", realm: "MICROMARKETING", title, duration: 75, accessCount: 0 }, "浏览了：智能名片浏览时长：01分15秒浏览次数：-"],
  [{ type: "SHARE", realm: "PRODUCT", accessUserCount: 2 }, "转发了：产品访客人数：2人"],
  [{ type: "SHARE_CHAT", realm: "PRODUCT", title, accessUserCount: 0 }, "转发：产品：稳盈一号 到微信好友访客人数：0人"],
  [{ type: "SHARE_MOMENTS", realm: "PRODUCT", title, accessUserCount: 12 }, "转发：产品：稳盈一号 到朋友圈访客人数：12人"],
  [{ realm: "PRODUCT", title, duration: 9 }, "浏览了：产品：稳盈一号09秒"],
])("describes what a visitor did, with its figures: %o", (interaction, text) => {
  // The rows leave out accessTime because it is the same for all of them. Its seconds don't appear
  // in the expected text, which has "2026-03-08 15:30".
  render(<InteractionStep interaction={{ ...interaction, accessTime: "2026-03-08T15:30:12" }} />);
  expect(document.body.textContent).toBe(`2026-03-08 15:30${text}`);
});
