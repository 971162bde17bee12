/*
 * Checks how links of the older home page are split into a screen and data.
 */
import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import { parseLegacyAction } from "./parseLegacyAction";

// "x" has no "=", so its value is undefined. A web address keeps its query in `uri`.
it.each([
  ["action://headline/detail?id=7&x", { isOut: false, screen: screenName.LEADS_HEADLINE, data: { id: "7", x: undefined } }],
  ["action://smallgift", { isOut: false, screen: "smallgift", data: {} }],
  ["action://constructor/list", { isOut: false, screen: "", data: {} }],
  ["https://x.example/?a=1", { isOut: true, screen: screenName.H5SCREEN, data: { uri: "https://x.example/?a=1" } }],
  ["", undefined],
])("parses %s", (link, action) => {
  expect(parseLegacyAction(link)).toEqual(action);
});
