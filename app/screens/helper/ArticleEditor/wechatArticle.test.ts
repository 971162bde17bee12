import { beforeEach, expect, it, vi } from "vitest";
import { wechatArticle } from "./wechatArticle";

// Hides the errors that frames print in tests, where they can't load anything.
beforeEach(() => void vi.spyOn(process.stderr, "write").mockReturnValue(true));

const page = (content: string) => `
<html><head><title></title><meta property="og:image" content="https://pic.example/cover"></head><body>
<h1 id="activity-name">
  存款利率又降了
</h1>
<a id="js_name"> 理财小院 </a>
<div id="js_content" style="visibility: hidden;">${content}</div>
<div>微信扫一扫关注该公众号</div><script>var style = "%3C!--";</script></body></html>`;

const frame = (vid: string) => `<iframe data-src="https://mp.example/player?vid=${vid}&amp;auto=0"></iframe>`;
const file = (name: string) => ({ video_url: `https://video.example/${name}.mp4` });
const player = (vid: string) => ({ video_url: `https://v.qq.com/txp/iframe/player.html?origin=x&vid=${vid}` });

it("returns the title, the account and the text without the rest of WeChat's page", () => {
  expect(wechatArticle(page("<p>%u4f60好</p>"), [])).toEqual({
    title: "存款利率又降了",
    authorName: "理财小院",
    avatar: "https://pic.example/cover",
    description: "<p>你好</p>",
  });
});

it("shows pictures without WeChat's script, and reserves space in their size", () => {
  const content = `<img data-src="https://pic.example/1" data-w="1080" data-ratio="0.5"><img data-src="https://pic.example/2">`;
  const body = document.createElement("div");
  body.innerHTML = wechatArticle(page(content), [])!.description;
  const pictures = [...body.querySelectorAll("img")].map((picture) => ["src", "width", "height"].map((name) => picture.getAttribute(name)));
  expect(pictures).toEqual([
    ["https://pic.example/1", "1080", "540"],
    ["https://pic.example/2", null, null],
  ]);
});

it.each([
  ["in their places", frame("wxv_1") + frame("x1"), [file("1"), player("x1")], ["1.mp4", "vid=x1"]],
  ["if one can't be found", frame("wxv_1") + frame("x1"), [player("x1")], ["vid=x1"]],
  ["of an article that contains only a video", "", [file("1")], ["1.mp4"]],
  ["only with a web address", frame("x1"), [{ video_url: "javascript:run()" }], []],
])("plays videos %s", (_, content, videos, ends) => {
  const body = document.createElement("div");
  body.innerHTML = wechatArticle(page(content), videos)!.description;
  const played = [...body.querySelectorAll("video, iframe")].map((video) => video.getAttribute("src") ?? "");
  expect(played).toEqual(ends.map((end) => expect.stringContaining(end)));
});

it("finds the title of a page without a head", () => {
  const head = `<meta property="og:title" content="一分钟看懂本周市场">`;
  expect(wechatArticle(head, [file("1")])?.title).toBe("一分钟看懂本周市场");
});

it("returns undefined for a page that says that the article was removed", () => {
  expect(wechatArticle("<body><h2>该内容已被发布者删除</h2></body>", [])).toBeUndefined();
});
