import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import { publishedArticles } from "../selectors/articles";
import { messageOf } from "./appRequests";
import { sitePage } from "./sitePage";

const [ARTICLES, POSTERS] = [4, 6];

/** `type` is the number of the list that a task opens in the app. `flag` is the app's name for the task. */
const tasks = [
  { type: 0, flag: "isShareInfo", name: "分享一篇保险资讯", hint: "让客户先懂保障" },
  { type: 1, flag: "isSharePoster", name: "分享一张保险海报", hint: "带上您的名片" },
  { type: 2, flag: "isShareWxCircleHelper", name: "转发一条朋友圈", hint: "文字图片都已备好" },
];

const more = (type: number) => `<button type="button" class="more" ${messageOf({ name: "loadMore", data: { type } })}>查看更多</button>`;

/** Returns the page with the daily tasks of sharing content on insurances. The app sends which tasks the adviser has done. */
export function shareTasksPage(state: State, { pagesOrigin }: Origins): string {
  const { posters, posterCategories } = state;
  const insurance = posterCategories.find(({ realm }) => realm === "INS");
  const ownPosters = posters.filter(({ categoryId }) => categoryId === insurance?.id).slice(0, POSTERS);
  const ownArticles = publishedArticles(state)
    .filter(({ subscribeCategory }) => subscribeCategory === "保险")
    .slice(0, ARTICLES);
  const body = `<section>
<h2>今日任务</h2>
${tasks
  .map(
    ({ type, flag, name, hint }) =>
      `<button type="button" class="task" data-task="${flag}" ${messageOf({ name: "loadMore", data: { type } })}><span>${name}<small>${hint}</small></span></button>`,
  )
  .join("")}
<p><a class="rules" href="/insurance/rules">怎样算完成任务？</a></p>
</section>
<section>
<h2>保险资讯${more(0)}</h2>
${ownArticles
  .map(
    ({ id, title, author }) =>
      `<button type="button" class="row" ${messageOf({ name: "onInfoClick", data: { item: { id } } })}><img src="${pagesOrigin}${pictureOf("article", title)}" alt=""><span>${escapeText(title)}<small>${escapeText(author)}</small></span></button>`,
  )
  .join("")}
</section>
<section>
<h2>保险海报${more(1)}</h2>
<div class="posters">${ownPosters
    .map(({ id, title }) => {
      const uri = pagesOrigin + pictureOf("poster", title);
      return `<button type="button" ${messageOf({ name: "onPosterClick", data: { item: { id, uri } } })}><img src="${uri}" alt="${escapeText(title)}"></button>`;
    })
    .join("")}</div>
</section>`;
  return sitePage({ title: "保险助手", body, style, site: "insurance" });
}

export const taskRulesPage = sitePage({
  title: "任务说明",
  body: `<section><h1>怎样算完成任务？</h1>
<ol><li>从保险助手打开资讯、海报或朋友圈素材，分享给客户。</li><li>回到保险助手，任务会自动打勾。</li><li>任务每天零点重新开始。</li></ol></section>`,
  site: "insurance",
});

const style = `
button { border: 0; background: none; color: inherit; font: inherit; text-align: left; }
h2:has(.more) { display: flex; justify-content: space-between; align-items: baseline; }
.more { padding: 0; color: var(--secondary-text); font-size: 13px; font-weight: normal; }
button.row { width: 100%; padding-inline: 0; }
.task { display: flex; align-items: center; gap: 12px; width: 100%; padding: 10px 0; line-height: 1.45; }
.task span { flex: 1; }
.task small { display: block; }
.task::after { content: "去完成"; padding: 4px 14px; border-radius: 16px; background: var(--primary); color: #fff; font-size: 13px; }
.task[data-done]::after { content: "✓ 已完成"; background: #eef3fd; color: var(--primary); }
.rules { color: var(--primary); font-size: 13px; }
.posters { display: grid; grid-template-columns: repeat(3, 1fr); gap: 10px; }
.posters button { padding: 0; }
.posters img { display: block; width: 100%; aspect-ratio: 750 / 1334; border-radius: 6px; }
`;
