/*
 * Renders an adviser's whole business card: a head with picture and phone link, a table of
 * personal texts, and up to four lists of recommendations. The recommendations come from one list
 * of entries, which is split by realm into ids and then resolved to products, activities and
 * articles. Each list goes through `section`, which leaves out the heading when there are no rows.
 * The finished body goes to `sitePage` together with the texts for sharing.
 */
import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { Activity } from "../seed/activities";
import type { Adviser } from "../seed/advisers";
import { listedActivity } from "../selectors/activities";
import { sharedArticle } from "../selectors/articles";
import { findEach, recommendedBy, shownProducts } from "../selectors/recommendations";
import { portrait } from "./adviserCard";
import { articleRow } from "./articlePage";
import { dayText } from "./dayText";
import { serviceRows } from "./serviceRows";
import { sitePage } from "./sitePage";

const { SharePage, productFirstProperty } = enumType;
const { INVEST_SERVICE, INVEST_SERVICE_NEW, TRANSACTION_SERVICE } = productFirstProperty;

/** Returns the adviser's whole business card with the recommendations on it. */
export function adviserPage(adviser: Adviser, state: State, { pagesOrigin }: Origins): string {
  const { id, name, picture, position, mobile, card } = adviser;
  const entries = recommendedBy(state, id, "LEADS");
  // Picks the ids of one realm and keeps their order. Entries of ACTIVITY 5, PRODUCT 8 and
  // ACTIVITY 2 give 5 and 2 for "ACTIVITY".
  const idsOf = (realm: string) => entries.filter(({ entity }) => entity.realm === realm).map(({ entity }) => entity.entityId);
  const activities = findEach(idsOf("ACTIVITY"), (entityId) => listedActivity(state, entityId));
  const articles = findEach(idsOf("ARTICLE"), (entityId) => sharedArticle(state, entityId));
  const body = `<section class="hero adviser">${portrait(adviser)}
<div><h1>${escapeText(name)}</h1>${escapeText(card.positionDesc || position)}<br>${escapeText(mobile)}</div>
<a class="call" href="tel:${escapeText(mobile)}">联系我</a></section>
<section><table>${textsOf(adviser, state).join("")}</table></section>
${section("推荐服务", serviceRows(shownProducts(state, idsOf("PRODUCT"), INVEST_SERVICE, INVEST_SERVICE_NEW), state))}
${section("推荐事务", serviceRows(shownProducts(state, idsOf("LM"), TRANSACTION_SERVICE), state))}
${section("推荐活动", activities.map(activityRow).join(""))}
${section("推荐资讯", articles.map(articleRow).join(""))}`;
  // An adviser without a picture shares an empty text here, not the origin alone.
  return sitePage({ title: `${name}的名片`, body, share: { text: `${name}，您的财富顾问`, picture: picture && pagesOrigin + picture } });
}

/**
 * Returns a table row for each text that is filled in; null, undefined and empty ones give no row.
 * An address on the card takes precedence over that of the first enterprise, which may be missing.
 */
function textsOf({ email, card }: Adviser, { enterprises: [enterprise] }: State): string[] {
  const texts: [label: string, text?: string | null][] = [
    ["公司", enterprise?.fullName],
    ["地址", card.cardEnterpirseAddress || enterprise?.address],
    ["微信", card.weChatID],
    ["邮箱", email],
    ["个人介绍", card.introduction],
    ["擅长领域", card.specialty],
    ["所获荣誉", card.honors],
    ["管理资产", card.assetsManagement],
  ];
  // Escaping has to come before the line breaks are replaced, otherwise the added `<br>` tags
  // would be escaped too and appear as text.
  return texts.flatMap(([label, text]) => (text ? `<tr><th>${label}</th><td>${escapeText(text).replaceAll("\n", "<br>")}</td></tr>` : []));
}

/**
 * Empty `rows` are returned as they are, so that a list without entries leaves no trace on the
 * page.
 */
const section = (title: string, rows: string) => rows && `<section><h2>${title}</h2>${rows}</section>`;

/**
 * The end is compared with the time of rendering, so "已结束" appears on the first request after the
 * activity ends.
 */
const activityRow = ({ no, name, picture, start, end, city }: Activity) =>
  `<a class="row" href="${SharePage.DISCOVER_ASK}?value=${no}">${picture && `<img src="${picture}" alt="">`}<span>${escapeText(name)}<small>${dayText(start)}　${city}${end < Date.now() ? "　已结束" : ""}</small></span></a>`;
