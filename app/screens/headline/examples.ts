/*
 * Supplies parameters for opening the headline, poster and product screens with realistic content.
 * Some entries are fixed values; others are functions that load data when called. Most of the
 * latter go through `loadPage`, which builds the blocks of the latest paper, and then pick the
 * block their screen needs. The part of a key after `@` tells apart several examples for one
 * screen.
 */
import type { PageBlock } from "@/cards/SharePageModules/PageBlock";
import { enumType } from "@/common/enumType";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import { normalizeReply } from "@/net/normalizeReply";
import { loadNews } from "./MorningPaper/loadNews";
import { loadPaper, loadQuotes } from "./MorningPaper/loadPaper";
import { dayOfPaper, paperBlocks } from "./MorningPaper/paperBlocks";
import type { BlockPoster } from "./SharePoster/HeadlinePosterData";

const { morningPaper, kro, activity } = enumType.type;

/** Loads the latest paper with the blocks of its page. */
async function loadPage() {
  // News and quotes are requested for this headline, so it has to be loaded before them. The two
  // don't depend on each other and load together.
  const headline = (await loadPaper(undefined, null)).data!;
  const [news, quotes] = await Promise.all([loadNews(headline), loadQuotes(headline)]);
  // The quotes pass through `normalizeReply` before their data is read, unlike the news.
  return { headline, blocks: paperBlocks({ headline, news: news.data, quotes: normalizeReply(quotes).data, mayComment: true }) };
}

/** Returns a function that loads the poster of the first block for which `isShown` is true. */
const blockPoster = (isShown: (block: PageBlock) => block is BlockPoster["item"], index?: number) => async () => {
  // Runs on every call of the returned function, so posters don't share a loaded page.
  const { headline, blocks } = await loadPage();
  return { data: { headlineOrigin: headline, item: blocks.find(isShown)!, index } };
};

export const examples: ScreenExamples<"headline"> = {
  "leads.headline@earlier": { id: 190004 },
  "leads.headline.replace": async () => ({ data: (await loadPage()).blocks }),
  "leads.headline.comment": async () => ({ data: (await loadPage()).blocks.find((block) => block.type === "FINANCE")! }),
  "leads.headline.copy": async () => {
    // The headline is needed as well as the blocks, because the day is derived from it.
    const { headline, blocks } = await loadPage();
    return { data: blocks.find((block) => block.type === "OVERVIEW")!.items!, day: dayOfPaper(headline) };
  },
  "leads.headline.article": async () => ({
    url: (await loadPage()).blocks.find((block) => block.type === "FINANCE")!.items![0]!.url!,
  }),
  "leads.headline.share.poster": blockPoster((block) => block.type === "FINANCE"),
  "leads.headline.share.poster@overview": blockPoster((block) => block.type === "OVERVIEW"),
  "leads.headline.share.poster@quotes": blockPoster((block) => block.type === "STOCK"),
  "leads.headline.share.poster@item": blockPoster((block) => block.type === undefined, 1),
  "leads.headline.share.poster@picture": async () => {
    // Takes the first post whose media is `PICTURE`. Its `avatar` is a list, of which the first
    // entry becomes the poster's picture, while the post's own id is passed as `itemId`.
    const { id, avatar } = (await api.getV2ContentList({})).param!.content!.find(({ media }) => media === "PICTURE")!;
    return { data: { posterType: "FEED_SINGLE_IMAGE", item: avatar![0]!, itemId: id } };
  },
  "leads.poster.produce": async () => ({
    data: (await api.listPosterByCategory({ recommendation: "RECOMMENDATION" })).param!.content![0]!,
  }),
  "leads.poster.produce@own": {},
  "leads.addAllProduct": {
    type: morningPaper,
    entityId: 190007,
    maxSelectCount: 3,
    minSelectCount: 0,
    addIds: [{ id: 20001, firstProperty: 1 }],
  },
  "leads.addAllProduct@investments": { type: kro, ids: [20001], maxSelectCount: 3 },
  "leads.addAllProduct@activities": { type: activity, ids: ["HD140001"], maxSelectCount: 3 },
  "leads.headline.product": { addLeads: true, ids: [20001] },
};
