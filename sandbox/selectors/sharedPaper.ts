import type { StockQuote } from "@/net/records/Headline";
import { dayOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Headline, PaperBanner, PaperBlock, PaperChoice } from "../seed/headlines";
import type { Product } from "../seed/products";
import { choiceOf, itemsOf, leadOf } from "./headlines";
import { quotesOf } from "./quotes";
import { recommendedBy, shownProducts } from "./recommendations";

/** The paper for an adviser's customers, without the parts that the adviser has hidden. */
export interface SharedPaper {
  time: number;
  isSilent?: true;
  motto?: Headline["motto"];
  adviser?: Adviser;
  /** The same adviser, or missing if the paper doesn't show the business card. */
  card?: Adviser;
  blocks: PaperBlock[];
  quotes: StockQuote[];
  comment?: string;
  banner?: PaperBanner;
  services: Product[];
}

/** Returns the paper for a link. `adviser` and `shareId` are those in the link. */
export function sharedPaper(paper: Headline, state: State, adviser?: Adviser, shareId = ""): SharedPaper {
  const { id, time, isSilent, motto, banner } = paper;
  const choice = choiceOf(state, id, adviser?.id);
  const { hidden, comment } = choice;
  return {
    time,
    isSilent,
    motto: hidden.includes("CALENDAR") ? undefined : motto,
    adviser,
    card: hidden.includes("CARD") || adviser?.independent ? undefined : adviser,
    blocks: blocksOf(paper, choice),
    quotes: quotesOf(dayOf(time)),
    comment,
    banner: state.sharesWithoutBanner.has(shareId) ? undefined : banner,
    services: adviser ? servicesUnder(id, adviser, state) : [],
  };
}

/** Every item appears once: the chosen one leads, and the paper's own headline moves back to the block of its kind. */
function blocksOf(paper: Headline, choice: PaperChoice): PaperBlock[] {
  const lead = leadOf(paper, choice);
  const others = itemsOf(paper).filter((item) => item !== lead);
  const itemsIn = ({ type, templateId, items }: PaperBlock) => {
    if (type === "FINANCE") return [lead];
    return templateId ? others.filter(({ home }) => home === templateId) : items;
  };
  return paper.blocks.filter(({ id }) => !choice.hidden.includes(id)).map((block) => ({ ...block, items: itemsIn(block) }));
}

/** Same limit as in the app. */
const MAX_SERVICES = 3;

function servicesUnder(paperId: number, adviser: Adviser, state: State): Product[] {
  const entries = recommendedBy(state, adviser.id, "ARTICLE").filter(
    ({ positionEntity: place }) => place?.realm === "HEADLINE" && String(place.entityId) === String(paperId),
  );
  const ids = entries.slice(0, MAX_SERVICES).map(({ entity }) => entity.entityId);
  return shownProducts(state, ids);
}
