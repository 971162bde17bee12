import { paymentOf } from "../answers/insurance/insurance";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { example, firstId } from "../seed/examples";
import type { ShortVideo } from "../seed/shortVideos";
import { appRequests, messageOf } from "./appRequests";
import playScript from "./shortVideo.js?raw";
import { sitePage } from "./sitePage";
import playStyle from "./shortVideo.css?raw";

type Page = (state: State, query: URLSearchParams, origins: Origins) => string;

/** The pages of the short videos for advisers, which are served at the app's own address. */
const pages: Readonly<Record<string, Page>> = {
  "/advisor/advShotVideoList": listPage,
  "/advisor/advShotVideoDetail": playingPage,
  "/advisor/advShotVideoRules": () => rulesPage,
};

export const shortVideoPageAt = (path: string, ...about: Parameters<Page>): string | undefined => pages[path]?.(...about);

/** Returns the list of the videos. Each opens in a screen of its own. */
function listPage({ shortVideos }: State, query: URLSearchParams, { appOrigin }: Origins): string {
  const cover = ({ id, title, cover: picture, recording }: ShortVideo) => {
    const address = new URLSearchParams({ id: String(id), title, token: query.get("token") ?? "", isRn: "1" });
    const data = { url: `${appOrigin}/advisor/advShotVideoDetail?${address}`, isShortVideo: true, id };
    const image = picture || `${recording.path}?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast`;
    return `<button type="button" ${messageOf({ name: "openWebPage", data })}><img src="${image}" alt=""><span>${escapeText(title)}</span></button>`;
  };
  return sitePage({ title: "短视频", body: `<section class="covers">${shortVideos.map(cover).join("")}</section>`, style: listStyle });
}

const listStyle = `
.covers { display: grid; grid-template-columns: 1fr 1fr; align-items: start; gap: 16px 12px; }
.covers button { padding: 0; border: 0; background: none; color: inherit; font: inherit; font-size: 14px; line-height: 1.45; text-align: left; }
.covers img { display: block; width: 100%; aspect-ratio: 2 / 3; margin-bottom: 6px; border-radius: 8px; object-fit: cover; object-position: top; }
`;

/** An insurance that is paid online. The app opens such insurances at another address than all others. */
const PAID_ONLINE = firstId.insuranceProduct + 1;

/** Returns the page that plays a video. It has a button for each message that the app understands. */
function playingPage({ shortVideos, products }: State, query: URLSearchParams, origins: Origins): string {
  const video = shortVideos.find(({ id }) => String(id) === query.get("id"));
  if (!video) return gonePage;
  const { title, cover, recording } = video;
  const { id: productId, name, family: firstProperty } = products.find(({ id }) => id === PAID_ONLINE)!;
  const tools = appRequests({
    分享视频: { name: "getShare" },
    允许转发: { name: "shareState", data: { disableShare: false } },
    查看文件: {
      name: "showPdf",
      data: { fileUrl: `${origins.pagesOrigin}/media/product/${example.investmentProduct.outId}.pdf`, fileName: "产品说明书" },
    },
    打开网页: {
      name: "openWebPage",
      data: { url: `${origins.pagesOrigin}/share/discoverNews?value=${example.article.outId}`, title: "延伸阅读" },
    },
    查看产品: {
      name: "goToProductDetail",
      data: { firstProperty, productId, name, ...paymentOf(productId, { origins }) },
    },
    更改标题: { name: "changeDocTitle", data: { title } },
    可以返回: { name: "navState", data: { canGoBack: true } },
    不能返回: { name: "navStateChange", data: { canGoBack: false, title } },
  });
  const body = `<video src="${recording.path}" poster="${cover}" autoplay loop playsinline></video>
<details><summary>更多</summary><a href="/advisor/advShotVideoRules">转发须知</a>${tools}</details>`;
  return sitePage({ title, body, style: playStyle, script: playScript });
}

/** Leaves room at the top for the back arrow that the app shows over the page. */
const textPage = (title: string, text: string) =>
  sitePage({
    title,
    style: "body, section { background: #000; color: #fff; } section { padding-top: 56px; }",
    body: `<section><h1>${title}</h1>${text}</section>`,
  });

const gonePage = textPage("视频已下架", "<p>请返回列表，选择其他视频。</p>");

const rulesPage = textPage(
  "转发须知",
  "<ol><li>视频仅供投资者教育，不构成投资建议。</li><li>转发给客户前，请确认附带的产品与客户的风险承受能力相符。</li></ol>",
);
