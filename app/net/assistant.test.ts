import { beforeEach, expect, it, vi } from "vitest";
import { assistant } from "./assistant";
import { transports } from "./transports";

beforeEach(() => {
  vi.spyOn(transports, "get").mockImplementation(async ({ param }) => ({
    param: param.vids === "wxv_gone" ? undefined : { cover: param },
  }));
});

const frame = (source: string) => `<p><iframe class="video_iframe" data-src="${source}"></iframe></p>\n`;
const script = `var biz = 'MzA=' || '';\nvar mid = "" || "2650" || 1;\n`;
const player = (vid: string) =>
  `https://v.qq.com/txp/iframe/player.html?origin=https%3A%2F%2Fmp.weixin.qq.com&vid=${vid}&autoplay=false&full=true&show1080p=false&isDebugIframe=false`;
const request = (vids: string, mid = "2650", biz = "MzA=") => ({ idx: 1, mid, biz, wx_token: "", vids });

const address = "https://mp.example/readtemplate?t=video&amp;vid=";
const ownPage = `<div id="js_mpvedio"></div>\nwindow.cgiData.vid = '' || 'wxv_9';\nwindow.biz = 'MzB='; \n`;

it.each([
  [
    "WeChat's own videos and others, in order",
    script + frame(`${address}wxv_1&amp;w=5`) + frame(`${address}x0012abc`) + frame(`${address}`),
    [request("wxv_1"), { video_url: player("x0012abc") }],
  ],
  ["an encoded address", script + frame(encodeURIComponent("https://mp.example/?vid=wxv_2&w=5")), [request("wxv_2")]],
  ["a video that the service doesn't know", script + frame(`${address}wxv_gone`) + frame(`${address}wxv_3`), [request("wxv_3")]],
  ["an address that can't be decoded", script + frame(`${address}wxv_1`) + frame("%E0%A4%A"), []],
  ["a declaration that is missing", `var biz = "a";\n${frame(`${address}wxv_1`)}`, []],
  ["a declaration that isn't plain values", `var biz = "a";\nvar mid = read() || "1";\n${frame(`${address}wxv_1`)}`, []],
  ["an article that is a video", `${ownPage}window.mid = '' || '77';\n`, [request("wxv_9", "77", "MzB=")]],
  ["an article that is a video, but has no message id", ownPage, []],
  ["a page without videos", "", []],
])("returns the videos for %s", async (_, page, videos) => {
  expect(await assistant.getVideoUrls(page)).toEqual(videos);
});
