/*
 * Runs `linking.open` as a filter over addresses, and counts the link clicks instead of following
 * them.
 */
import { expect, it, vi } from "vitest";
import { linking } from "./linking";

it("opens web addresses, phone numbers and WeChat, and nothing else", () => {
  const click = vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(() => {});
  // `URL` drops the leading space and the line break, so the second is `javascript:` too. The last
  // three don't parse without a base.
  const refused = [
    "javascript:alert(1)",
    " java\nscript:alert(1)",
    "data:text/html,<script>",
    "file:///etc/passwd",
    "intent://x#Intent;end",
    "/home",
    "",
    "https://",
  ];
  expect(refused.filter(linking.open)).toEqual([]);
  expect(click).not.toHaveBeenCalled();
  const accepted = ["https://example.com/a?b=c", "HTTP://example.com", "tel:13800138000", "weixin://"];
  expect(accepted.filter(linking.open)).toEqual(accepted);
  expect(click).toHaveBeenCalledTimes(4);
});
