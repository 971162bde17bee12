import type { Origins } from "../http/origins";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import { adviserOfLink } from "../selectors/advisers";
import { adviserCard } from "./adviserCard";
import { sitePage } from "./sitePage";

/** Returns the page of the bank deposits. It shows the same picture as the app. */
export const depositsPage = (query: URLSearchParams, state: State, { pagesOrigin }: Origins): string =>
  sitePage({
    title: "银行存款",
    style: ".deposits { display: block; width: 100%; }",
    body: `${adviserCard(adviserOfLink(state, query))}
<img class="deposits" src="${pagesOrigin + pictureOf("deposits", "银行存款")}" alt="银行存款产品">`,
  });
