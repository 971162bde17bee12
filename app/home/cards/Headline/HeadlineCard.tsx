import { useEffect, useEffectEvent } from "react";
import { api, isToday, screenName, track } from "@/common";
import { appState, type AppState } from "@/native/appState";
import { answerOf } from "@/net/answerOf";
import type { Headline } from "@/net/records/Headline";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlace } from "../../engine/CardPlace";
import { useCardData } from "../../engine/useCardData";
import { HeadlineTeaser } from "./HeadlineTeaser";

/** With a title of two lines, as most papers have. */
const HEIGHT = 143;

export const HeadlineCard: CardFactory = (config, { context, pictureAt, pushModal }) => {
  const load = async () => {
    const { success, data } = answerOf(await api.getLatestHeadline());
    // A reply without a paper leaves the one that shows.
    return { success: success && Boolean(data?.headline), data: data?.headline };
  };
  const open = (headline: Headline, onLeave: () => void) => {
    track.point({ config, headline, action: "action://headline/detail" });
    pushModal(screenName.LEADS_HEADLINE, { context, id: headline.id, onLeave });
  };

  return function LatestHeadline({ ref }) {
    const { data: headline, isPending, refresh } = useCardData(ref, load);

    // Every day has a paper of its own.
    const renew = useEffectEvent((state: AppState) => {
      if (state === "active" && !isToday(headline?.timeLastUpdated)) void refresh();
    });
    useEffect(() => appState.onChange((state) => renew(state)), []);

    if (isPending) return <CardPlace height={HEIGHT} />;
    if (!headline) return null;
    return (
      <HeadlineTeaser headline={headline} cover={pictureAt(config.title?.cover)} onPress={() => open(headline, () => void refresh())} />
    );
  };
};
