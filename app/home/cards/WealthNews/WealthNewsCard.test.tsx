/*
 * Renders the wealth news card with a mocked article call and follows it through a first load and
 * two refreshes, comparing the text of its buttons and the screens it opens.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { chinaDay } from "@/common/serverTime";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { context, renderCard } from "../../engine/renderCard";
import { WealthNewsCard } from "./WealthNewsCard";

/**
 * The position gives each article its id and title, unless the given fields override them.
 */
const answer = (articles: Partial<WealthArticle>[]) =>
  vi.spyOn(api, "selectFortunePageByTagId").mockResolvedValue({
    success: true,
    data: articles.map((article, index) => ({ id: `a${index}`, title: `文章${index}`, ...article })),
  });

it("shows one large article and three below it, and keeps them if a reply is empty", async () => {
  // A date in the current year is shown without its year, so the year is computed to keep "05-03"
  // right whenever the test runs.
  const year = chinaDay().slice(0, 4);
  answer([
    {},
    { timePublished: `${year}-05-03 08:00:00`, channel: "八个字的来源名称" },
    { timePublished: "2019-05-03 08:00:00", channel: "九个字的来源名称呢" },
    {},
    {},
  ]);
  const { opened, refresh } = renderCard(WealthNewsCard, { _name: "WealthNews" });
  const texts = async () => (await dom.findAllByRole("button")).map(({ textContent }) => textContent);
  const shown = ["财富干货更多", "文章0", "文章105-03八个字的来源名称", "文章22019-05-03九个字的来源名称呢...", "文章3"];
  expect(await texts()).toEqual(shown);
  // The first two buttons are the heading and the large article.
  for (const button of dom.getAllByRole("button").slice(0, 2)) fireEvent.click(button);
  expect(opened()).toEqual([
    [screenName.SERVICE_WEALTH_LIST, { context }],
    [screenName.SERVICE_WEALTH_DETAIL, { id: "a0", context }],
  ]);

  answer([]);
  await refresh();
  expect(await texts()).toEqual(shown);
  // Unlike the empty reply, a single article does replace the old ones, and one is too few for the
  // card.
  answer([{}]);
  await refresh();
  expect(dom.queryByRole("button")).toBeNull();
});
