import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { PaperBanner, PaperBlock, PaperItem } from "../seed/headlines";
import { pictureOf } from "../seed/pictureOf";
import { paperItemPath } from "../selectors/headlines";
import type { SharedPaper } from "../selectors/sharedPaper";
import { adviserCard } from "./adviserCard";
import { educationPath } from "./educationPage";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";
import style from "./paper.css?raw";

const { STOCK } = enumType;

/** Returns the morning paper with the adviser's changes. Hidden parts are left out completely. */
export function paperPage(paper: SharedPaper, state: State, { pagesOrigin }: Origins): string {
  const { time, motto, isSilent, adviser, card, banner, services } = paper;
  const day = new Date(time).toLocaleDateString("zh-CN", { month: "long", day: "numeric", weekday: "long" });
  const body = [
    `<header class="hero"><h1>财经早报</h1>${day}</header>`,
    motto &&
      `<section class="motto"><img src="${pictureOf("cover", motto.title)}" alt=""><h2>${escapeText(motto.title)}</h2><p>${escapeText(motto.content)}</p></section>`,
    !isSilent && `<section><h2>听早报</h2><audio controls preload="none" src="/media/morning-broadcast.mp3"></audio></section>`,
    card && adviserCard(card),
    ...paper.blocks.map((block) => `<section class="news"><h2>${escapeText(block.title)}</h2>${contentOf(block, paper)}</section>`),
    banner && advertisement(banner),
    services.length > 0 && `<section><h2>推荐服务</h2>${serviceRows(services, state)}</section>`,
  ];
  const picture = pagesOrigin + pictureOf("cover", "财经早报");
  const text = `${adviser?.name ?? "天维财富"}为您准备的财经早报`;
  return sitePage({ title: `财经早报 ${day}`, body: body.filter(Boolean).join("\n"), style, share: { text, picture } });
}

function contentOf({ type, items }: PaperBlock, paper: SharedPaper): string {
  if (type === "OVERVIEW") return `<ul>${items.map(({ title }) => `<li>${escapeText(title)}</li>`).join("")}</ul>`;
  if (type === "STOCK") return quotes(paper);
  return items.map(article).join("") + (type === "FINANCE" ? opinion(paper) : "");
}

const article = ({ id, title, content = "", isShort }: PaperItem) =>
  `<article><h3>${escapeText(title)}</h3><p>${escapeText(content)}</p>${isShort ? "" : `<a href="${paperItemPath}?id=${id}">阅读全文</a>`}</article>`;

const opinion = ({ adviser, comment }: SharedPaper) =>
  adviser && comment ? `<blockquote><b>${escapeText(adviser.name)}的观点</b><p>${escapeText(comment)}</p></blockquote>` : "";

function quotes({ quotes: listed }: SharedPaper): string {
  const rows = listed.map(({ index_name: name, now, change, pct_change: share }) => {
    const sign = change > 0 ? "+" : "";
    return `<div class="${change > 0 ? "up" : "down"}">${STOCK[name]}<b>${Number(now).toFixed(2)}</b><small>${sign}${change.toFixed(2)}　${sign}${(share * 100).toFixed(2)}%</small></div>`;
  });
  return `<div class="quotes">${rows.join("")}</div>`;
}

function advertisement({ title, path, topicId, partId = topicId }: PaperBanner): string {
  const href = path ?? educationPath(partId!);
  return `<a class="banner" href="${escapeText(href)}"><img src="${pictureOf("banner", title)}" alt="${escapeText(title)}"></a>`;
}
