/*
 * Checks which address and headers reach `fetch` for an article page, and that failures end in
 * undefined instead of a rejection. The tests share one stub, which is reset to a successful page
 * before each test; the failure tests then replace its reply.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { buildConfig } from "@/common/buildConfig";
import { signIn } from "@tests/support/screens";
import { readArticlePage } from "./readArticlePage";

const fetched = vi.fn<typeof fetch>();

beforeEach(async () => {
  await signIn({ token: "secret" });
  // Creates a new Response for each call, because a body can be read only once and the first test
  // loads three pages.
  vi.stubGlobal(
    "fetch",
    fetched.mockReset().mockImplementation(async () => new Response("<p>正文</p>")),
  );
});

it("loads WeChat's pages through the relay, and sends the token only to the relay", async () => {
  const article = "https://mp.weixin.qq.com/s?__biz=a&mid=1#rd";
  // In the last address, WeChat's host name only begins a longer one, so the page must load
  // directly, without the token.
  for (const address of [article, "https://cdn.example/html/1.html", "https://mp.weixin.qq.com.example/s"]) {
    expect(await readArticlePage(address)).toBe("<p>正文</p>");
  }
  expect(fetched.mock.calls.map(([address, init]) => [address, init?.headers])).toEqual([
    [buildConfig.articleRelay + encodeURIComponent(article), { Authorization: "Bearer secret" }],
    ["https://cdn.example/html/1.html", undefined],
    ["https://mp.weixin.qq.com.example/s", undefined],
  ]);
});

// The third reply has status 200, so it passes the check of `ok` and fails only in `text()`.
it.each([
  ["an error page", async () => new Response("服务器异常", { status: 500 })],
  ["a broken connection", () => Promise.reject(new TypeError("Failed to fetch"))],
  [
    "a connection that breaks during the transfer",
    async () => Object.assign(new Response(""), { text: () => Promise.reject(new TypeError("network error")) }),
  ],
])("returns nothing for %s", async (_, reply) => {
  fetched.mockImplementation(reply);
  expect(await readArticlePage("https://cdn.example/html/1.html")).toBeUndefined();
});

it("returns nothing for a page that stalls during the transfer", async () => {
  const outOfTime = new AbortController();
  vi.spyOn(AbortSignal, "timeout").mockReturnValue(outOfTime.signal);
  fetched.mockImplementation(async (_, init) => {
    const stalling = new ReadableStream({ start: (rest) => init!.signal!.addEventListener("abort", () => rest.error(new Error())) });
    return new Response(stalling);
  });
  const reading = readArticlePage("https://cdn.example/html/1.html");
  // Lets the transfer begin, so that the abort breaks the body, not the request.
  await new Promise((begun) => setTimeout(begun));
  outOfTime.abort();
  expect(await reading).toBeUndefined();
});
