import type { AnswerRequest } from "../platform/AnswerRequest";
import type { CallName } from "../platform/routes";
import { account } from "./account";
import { activities } from "./activities";
import { adviser } from "./adviser";
import { affairs } from "./affairs";
import { articles } from "./articles";
import { assetPlans } from "./assetPlans";
import { attachments } from "./attachments";
import { bankCards } from "./bankCards";
import { calendar } from "./calendar";
import { clues } from "./clues";
import { college } from "./college";
import { communication } from "./communication";
import { configuration } from "./configuration";
import { configuredProducts } from "./configuredProducts";
import { customers } from "./customers";
import { disclosures } from "./disclosures";
import { education } from "./education";
import { enterprise } from "./enterprise";
import { fees } from "./fees";
import { growthBoards } from "./growthBoards";
import { headline } from "./headline";
import { im } from "./im";
import { insurance } from "./insurance";
import { liveShows } from "./liveShows";
import { messages } from "./messages";
import { moments } from "./moments";
import { ownerEntries } from "./ownerEntries";
import { performance } from "./performance";
import { posters } from "./posters";
import { productPickers } from "./productPickers";
import { products } from "./products";
import { reservations } from "./reservations";
import { riskEvaluation } from "./riskEvaluation";
import { search } from "./search";
import { shares } from "./shares";
import { visitors } from "./visitors";
import { wealth } from "./wealth";

type AnyAnswer = (sent: Record<string, unknown>, request: AnswerRequest) => unknown;

/** Every answer by its call's name. A new subject gets a file of its own and a line here. */
export const answers = {
  ...account,
  ...activities,
  ...adviser,
  ...affairs,
  ...articles,
  ...assetPlans,
  ...attachments,
  ...bankCards,
  ...calendar,
  ...clues,
  ...college,
  ...communication,
  ...configuration,
  ...configuredProducts,
  ...customers,
  ...disclosures,
  ...education,
  ...enterprise,
  ...fees,
  ...growthBoards,
  ...headline,
  ...im,
  ...insurance,
  ...liveShows,
  ...messages,
  ...moments,
  ...ownerEntries,
  ...performance,
  ...posters,
  ...productPickers,
  ...products,
  ...reservations,
  ...riskEvaluation,
  ...search,
  ...shares,
  ...visitors,
  ...wealth,
} as Partial<Record<CallName, AnyAnswer>>;
