import { api, asArray, screenName, track } from "@/common";
import { activityTarget } from "@/links/activityTarget";
import type { Activity } from "@/net/records/Activity";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { ActivityStrip } from "./ActivityStrip";

/** The height that the card has if it shows several activities. */
const HEIGHT = "calc(138px + 135 * var(--unit))";

/** The activities that the enterprise recommends. */
export const ActivityCard: CardFactory = (config, { context, pushModal, openTarget }) => {
  const load = async () =>
    mapReply(await api.getRecommendActivity(), (activities) => (Array.isArray(activities) ? asArray(activities) : undefined));
  const openAll = () => {
    track.point({ config }, "more");
    pushModal(screenName.DISCOVERY_ACTIVITY_LIST, { title: "活动", ...context });
  };
  const open = (activity: Activity) => {
    track.point({ config, item: activity });
    openTarget(activityTarget(activity, context));
  };

  return function RecommendedActivities({ ref }) {
    const { data: activities = [], isPending } = useCardData(ref, load);
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    if (activities.length === 0) return null;
    return (
      <CardFrame title={config.title?.text} pressesHeading onMore={openAll}>
        <ActivityStrip activities={activities} onPress={open} />
      </CardFrame>
    );
  };
};
