import { api, screenName, track } from "@/common";
import { liveShowTarget } from "@/links/liveShowTarget";
import type { LiveShow } from "@/net/records/LiveShow";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { LiveShowCover } from "./LiveShowCover";

/** The height of the card. Its cover has the proportions 319:179, and is as wide as the card without the margins. */
const HEIGHT = "calc(142px + (100cqw - 56px) * 179 / 319)";

/** The live show that the enterprise recommends. */
export const LiveShowCard: CardFactory = (config, { pushModal, openTarget, showErrorToast }) => {
  const load = () => api.recommendLiveShow();
  const openAll = () => {
    track.point({ config }, "more");
    pushModal(screenName.LIVE_SHOW_LIST);
  };
  const open = (data: LiveShow) => {
    track.point({ config, data }, "content");
    openTarget(liveShowTarget(data.id));
  };

  return function RecommendedLiveShow({ ref }) {
    const { data: show, isPending } = useCardData(ref, load, (msg) => showErrorToast(msg || "热门直播加载失败"));
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    if (!show) return null;
    return (
      <CardFrame title={config.title?.text} onMore={openAll}>
        <LiveShowCover show={show} onPress={() => open(show)} />
      </CardFrame>
    );
  };
};
