import { expect, it } from "vitest";
import { withoutToken } from "./withoutToken";

const inside = (address: string) => `https://a.cn/redirect?url=${encodeURIComponent(address)}&to=1`;

it.each([
  ["https://a.cn/p?token=t%26t", "https://a.cn/p"],
  ["https://a.cn/p?token=t&sig=ab==&title=%25E4+b", "https://a.cn/p?sig=ab==&title=%25E4+b"],
  ["https://a.cn/p?x=1&tokens=t&token=t&y=/?#part", "https://a.cn/p?x=1&y=/?#part"],
  ["https://a.cn/p?x=1&token=#part", "https://a.cn/p?x=1#part"],
  ["https://a.cn/#/page?token=t&x=1", "https://a.cn/#/page?x=1"],
  ["https://a.cn/?a=b?token=t&x=1", "https://a.cn/?a=b?x=1"],
  [inside("https://b.cn/p?token=t%26t&x=1"), inside("https://b.cn/p?x=1")],
  [inside("https://b.cn/p?x=1&token=t"), inside("https://b.cn/p?x=1")],
  [inside(inside("https://b.cn/#/p?x=1&token=t%26t#y")), inside(inside("https://b.cn/#/p?x=1#y"))],
  ["https://a.cn/to?url=https://b.cn/p%3ftoken=t&x=1", "https://a.cn/to?url=https://b.cn/p&x=1"],
  ["https://a.cn/token=1?shareToken=s&tokenId=5&q=token", "https://a.cn/token=1?shareToken=s&tokenId=5&q=token"],
])("removes the token from %s", (address, shared) => {
  expect(withoutToken(address)).toBe(shared);
});
