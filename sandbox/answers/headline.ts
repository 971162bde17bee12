import type { headline as calls } from "@/net/calls/headline";
import type { Headline as HeadlineRecord } from "@/net/records/Headline";
import { dayOf } from "../figures/periods";
import { sharesOf, visitorsBy } from "../figures/shares";
import type { State } from "../seed";
import type { Headline } from "../seed/headlines";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";

export const headline = answersFor<typeof calls>({
  getLatestHeadline: (_sent, { state }) => ({ headline: record(state.headlines[0]!, state) }),
});

function record({ id, title, time }: Headline, state: State): HeadlineRecord {
  // What a visitor passes on counts for nobody's forwarding.
  const today = sharesOf(state, "HEADLINE", id, dayOf(Date.now())).filter(({ visitorId }) => visitorId === undefined);
  return {
    id,
    title,
    timeLastUpdated: marketingTimeText(time),
    shareNumber: new Set(today.map(({ adviserId }) => adviserId)).size,
    investorNumber: visitorsBy(state, sharesOf(state, "HEADLINE", id)).length,
  };
}
