/*
 * Turns the query of a shared link into the HTML page of one activity. The query feeds two
 * independent lookups, one for the adviser and one for the activity in `value`. Without an
 * activity the function ends early with a page that still receives the adviser. Otherwise the
 * sections are collected in a list, the empty ones drop out, and `sitePage` wraps the rest.
 */
import { dateTimeText } from "../dates";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { Activity } from "../seed/activities";
import { freePlaces, listedActivity } from "../selectors/activities";
import { adviserOfLink } from "../selectors/advisers";
import { shownProducts } from "../selectors/recommendations";
import { adviserCard } from "./adviserCard";
import { dayText } from "./dayText";
import { factTable } from "./factTable";
import { gonePage } from "./gonePage";
import { notice } from "./notice";
import { player } from "./player";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

export function activityPage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = adviserOfLink(state, query);
  const activity = listedActivity(state, query.get("value"));
  if (!activity) return gonePage("活动详情", "请向您的理财师了解最近的活动。", { adviser });
  const isOver = activity.end < Date.now();
  // The end is tested first, so an activity that is over reads "已结束" even if it still has free
  // places. Only a running or coming one is judged by its places.
  const signUp = isOver ? "已结束" : freePlaces(state, activity) > 0 ? "请联系您的理财师" : "名额已满";
  const { name, summary, content, picture, documents, videos } = activity;
  const services = serviceRows(shownProducts(state, activity.products), state);
  // An entry may be `false` or an empty text when its part doesn't apply. The filter below removes
  // these, so that no "false" is printed and no heading stands without content.
  const body = [
    adviserCard(adviser),
    isOver && notice("活动已结束，可向您的理财师了解最近的活动"),
    `<section>${picture && `<img class="cover" src="${picture}" alt="">`}<h1>${escapeText(name)}</h1><p>${escapeText(summary)}</p>${facts(activity, signUp)}</section>`,
    content && `<section><h2>活动详情</h2>${content}</section>`,
    documents.length + videos.length > 0 &&
      `<section><h2>活动附件</h2>${videos.map(film).join("")}${documents.map(link).join("")}</section>`,
    services && `<section><h2>推荐服务</h2>${services}</section>`,
  ];
  // `+` binds more tightly than `&&`, so an empty picture stays empty instead of becoming the bare
  // origin.
  return sitePage({
    title: name,
    body: body.filter(Boolean).join("\n"),
    share: { text: summary, picture: picture && pagesOrigin + picture },
  });
}

function facts({ start, end, city, address, places }: Activity, signUp: string): string {
  // Cuts off the first 11 characters and the last three: "2025-03-01 14:30:00" would become
  // "14:30".
  const [from, to] = [start, end].map((time) => dateTimeText(time).slice(11, -3));
  return factTable([
    ["时间", `${new Date(start).getFullYear()}年${dayText(start)} ${from} 至 ${to}`],
    ["地点", `${city}市${address}`],
    ["名额", places ? `${places} 人` : "不限"],
    ["报名", signUp],
  ]);
}

type File = Activity["documents"][number];

/**
 * The suffix asks the object storage for a JPG still of the video at 1000 ms, which the player
 * gets as its second argument. It starts with "?", so `path` must not have a query of its own.
 */
const film = ({ path }: File) => player({ path }, `${path}?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast`);

const link = ({ name, path }: File) => `<a class="row" href="${path}"><span>${escapeText(name)}</span></a>`;
