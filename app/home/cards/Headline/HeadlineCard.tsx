import { useEffect, useEffectEvent } from "react";
import { api, isToday, screenName, track } from "@/common";
import { appState, type AppState } from "@/native/appState";
import type { Headline } from "@/net/records/Headline";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { HeadlineTeaser } from "./HeadlineTeaser";

/** The height that the card has if the paper's title takes two lines, as most do. */
const HEIGHT = 143;

export const HeadlineCard: CardFactory = (config, { context, pictureAt, pushModal }) => {
  const load = async () => mapReply(await api.getLatestHeadline(), (data) => data?.headline ?? undefined);
  const open = (headline: Headline) => {
    track.point({ config, headline, action: "action://headline/detail" });
    pushModal(screenName.LEADS_HEADLINE, { context, id: headline.id });
  };

  return function LatestHeadline({ ref }) {
    const { data: headline, isPending, refresh } = useCardData(ref, load);

    // Loads today's paper when the adviser returns to the app and the card still shows an older one.
    const refreshIfOutdated = useEffectEvent((state: AppState) => {
      if (state === "active" && !isToday(headline?.timeLastUpdated)) void refresh();
    });
    useEffect(() => appState.onChange((state) => refreshIfOutdated(state)), []);

    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    if (!headline) return null;
    return <HeadlineTeaser headline={headline} cover={pictureAt(config.title?.cover)} onPress={() => open(headline)} />;
  };
};
