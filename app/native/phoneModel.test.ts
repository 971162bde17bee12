/*
 * Checks the brand and major version that `parseUserAgent` finds in a user agent, with and without
 * hints.
 */
import { expect, it } from "vitest";
import { parseUserAgent } from "./phoneModel";

it.each([
  ["an older browser", "Mozilla/5.0 (Linux; Android 10; MI 9 Build/QKQ1) Chrome/79", undefined, "Xiaomi", "10"],
  [
    "a newer browser, which returns its model on request",
    "Mozilla/5.0 (Linux; Android 10; K) Chrome/130",
    { model: "Redmi Note 12", platformVersion: "13.0.0" },
    "Xiaomi",
    "13",
  ],
  ["an iPhone", "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Safari/604", undefined, "Apple", "17"],
  ["a computer", "Mozilla/5.0 (X11; Linux x86_64) Chrome/130", { model: "", platformVersion: "" }, "", ""],
])("recognises %s", (_name, userAgent, hints, brand, systemVersion) => {
  // Hints win over the user agent: "13.0.0" gives "13" despite "Android 10". Empty hints fall back
  // to it, and without a match both texts stay empty.
  expect(parseUserAgent(userAgent, hints)).toEqual({ brand, systemVersion });
});
