/*
 * Checks how a loaded paper and the adviser's changes turn into the blocks of the page. One sample
 * paper, `loaded`, serves all tests: each overrides a few of its parts, calls `paperBlocks`, and
 * finds blocks by the names that `nameOf` gives them. The ids and template ids deliberately mix
 * numbers and strings, which must still match.
 */
import { expect, it } from "vitest";
import type { PageBlock } from "@/cards/SharePageModules/PageBlock";
import type { Headline, HeadlineBlock, HeadlineItem } from "@/net/records/Headline";
import { withHidden, type HideableBlock } from "./hiding";
import { paperBlocks, type PaperParts } from "./paperBlocks";

/** The paper's own headline. It moves to the bonds' block if another headline is chosen. */
const own: HeadlineItem = { id: 1, title: "头条", templateId: "TF", templateIdRelated: 7, comments: [{ comment: "编者按" }] };
/**
 * The number 7 must match the "7" of block 14, where this item belongs.
 */
const bonds: HeadlineItem = { id: 2, title: "债市", templateId: 7, templateIdRelated: 7 };
const rates: HeadlineItem = { id: 3, title: "利率", templateId: 7, templateIdRelated: 7 };
const cars: HeadlineItem = { id: 4, title: "汽车", templateId: "TI", templateIdRelated: "TI" };

const news: HeadlineBlock[] = [
  { id: 11, type: "OVERVIEW", items: [{ id: 2, title: "速览" }] },
  { id: 12, type: "FINANCE", templateId: "TF", items: [own] },
  { id: 13, type: "STOCK" },
  { id: 14, templateId: "7", items: [bonds, rates] },
  { id: 15, templateId: "TI", items: [cars] },
];
/**
 * `uris` lists every block with its id as a string, while the blocks have numbers.
 */
const headline: Headline = {
  id: 190007,
  speech: "/a.mp3",
  banner: { picture: "/b.png" },
  uris: news.map(({ id }) => ({ id: String(id), hide: false })),
  timeLastUpdated: "2026-03-02T07:30:00",
};
const loaded: PaperParts = {
  headline,
  news,
  quotes: [{ index_name: "HSI.HI", now: 1, change: 1, pct_change: 1 }],
  services: [],
  mayComment: true,
};

/**
 * Quotes have no title and give an empty string; a block without items gives undefined.
 */
const titles = (block: PageBlock) => ("items" in block ? block.items?.map((item) => ("title" in item ? item.title : "")) : undefined);
/**
 * Blocks 14 and 15 have no type, so their id serves as the name.
 */
const nameOf = (block: PageBlock) => block.type ?? String(block.id);
const names = (parts: PaperParts) => paperBlocks(parts).map(nameOf);
const find = (parts: PaperParts, name: string) => paperBlocks(parts).find((block) => nameOf(block) === name)!;
/**
 * Replaces single fields of the headline and keeps the others, including `uris`.
 */
const withChoice = (choice: Partial<Headline>): PaperParts => ({ ...loaded, headline: { ...headline, ...choice } });

// In the second case, item "3" leaves block 14 for FINANCE, and the own headline, whose
// `templateIdRelated` is 7, goes to the front of block 14. In the third, block 15 loses its only
// item and disappears. In the fourth, the chosen item has the template of the own headline, so
// nothing returns to block 14 and the headline isn't shown twice.
it.each<[string, Partial<Headline>, Record<string, string[]>]>([
  ["nothing", { userItem: [] }, { FINANCE: ["头条"], 14: ["债市", "利率"], 15: ["汽车"] }],
  [
    "an item of the block where the old headline moves",
    { userItem: [{ ...rates, id: "3" }] },
    { FINANCE: ["利率"], 14: ["头条", "债市"], 15: ["汽车"] },
  ],
  ["the only item of another block", { userItem: [cars] }, { FINANCE: ["汽车"], 14: ["头条", "债市", "利率"] }],
  ["the paper's own headline again", { userItem: [own] }, { FINANCE: ["头条"], 14: ["债市", "利率"], 15: ["汽车"] }],
])("shows each item once after the adviser has chosen %s", (_name, choice, expected) => {
  const blocks = paperBlocks(withChoice(choice)).filter((block) => nameOf(block) in { FINANCE: 1, 14: 1, 15: 1 });
  expect(Object.fromEntries(blocks.map((block) => [nameOf(block), titles(block)]))).toEqual(expected);
  expect(titles(find(withChoice(choice), "OVERVIEW"))).toEqual(["速览"]);
});

const mine = [{ comment: "我的看法" }];
/**
 * Without comments of its own, the chosen item must get the editors' comment from the FINANCE
 * block, which has the same template id.
 */
const chosenOwn = [{ ...own, comments: undefined }];

// An empty `userComment` differs from a missing one: the empty list means that the adviser removed
// the comment, so the editors' comment must not come back.
it.each<[string, Partial<Headline>, string[]]>([
  ["the paper's until the adviser writes", {}, ["编者按"]],
  ["the adviser's", { userComment: mine }, ["我的看法"]],
  ["none after the adviser has emptied it", { userComment: [] }, []],
  ["the adviser's on a chosen item", { userItem: [cars], userComment: mine }, ["我的看法"]],
  ["none on another item", { userItem: [cars] }, []],
  ["the paper's on its own headline, chosen again", { userItem: chosenOwn }, ["编者按"]],
  ["none on its own headline after the adviser has emptied it", { userItem: chosenOwn, userComment: [] }, []],
])("shows the right comment on the headline: %s", (_name, choice, expected) => {
  const block = find(withChoice(choice), "FINANCE") as { items: HeadlineItem[] };
  expect(block.items[0]!.comments?.map(({ comment }) => comment) ?? []).toEqual(expected);
});

// Missing quotes end the page before STOCK, even though the news behind it has loaded. An empty
// list of quotes leaves out only STOCK, because a block without items isn't shown.
it.each<[string, Partial<PaperParts>, string[]]>([
  ["everything", {}, ["CALENDAR", "AUDIO", "CARD", "OVERVIEW", "FINANCE", "STOCK", "14", "15", "ADSHOW", "PRODUCT"]],
  ["neither speech nor banner", { headline: { id: 1 } }, ["CALENDAR", "CARD", "OVERVIEW", "FINANCE", "STOCK", "14", "15", "PRODUCT"]],
  ["no news yet", { news: undefined }, ["CALENDAR", "AUDIO", "CARD"]],
  ["no quotes yet", { quotes: undefined }, ["CALENDAR", "AUDIO", "CARD", "OVERVIEW", "FINANCE"]],
  [
    "an empty list of quotes, and no services",
    { quotes: [], services: undefined },
    ["CALENDAR", "AUDIO", "CARD", "OVERVIEW", "FINANCE", "14", "15", "ADSHOW"],
  ],
])("shows the available blocks with %s", (_name, parts, expected) => {
  expect(names({ ...loaded, ...parts })).toEqual(expected);
});

it("allows comments only if the paper lists the block and the adviser has the permission", () => {
  const editable = (parts: PaperParts) => (find(parts, "FINANCE") as { editable?: boolean }).editable;
  // With an empty `uris`, the block isn't listed, so even the permission doesn't make it editable.
  expect([editable(loaded), editable({ ...loaded, mayComment: false }), editable(withChoice({ uris: [] }))]).toEqual([true, false, false]);
});

it("hides a single block, and shows it again", () => {
  const hidden = (parts: PaperParts) => paperBlocks(parts).flatMap((block) => ("hide" in block && block.hide ? [nameOf(block)] : []));
  expect(hidden(loaded)).toEqual([]);
  // The names cover the different places where the state is kept: CALENDAR and CARD are fields of
  // the headline, ADSHOW sets `hidesBanner`, and the others change `uris`. Block 14 has no type
  // and is matched by id, so block 15 must stay visible.
  for (const name of ["CALENDAR", "CARD", "OVERVIEW", "STOCK", "14", "ADSHOW"]) {
    const block = find(loaded, name) as HideableBlock;
    const changed = withHidden(loaded, block, true);
    expect(hidden(changed)).toEqual([name]);
    expect(hidden(withHidden(changed, block, false))).toEqual([]);
  }
});

it("shows the paper's own day on the calendar", () => {
  expect(find(loaded, "CALENDAR")).toMatchObject({ date: "2026-03-02" });
});
