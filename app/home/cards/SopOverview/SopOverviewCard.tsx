import { api, enumType, image, screenName, track } from "@/common";
import { isKro } from "@/common/isKro";
import type { CardFactory } from "../../engine/CardFactory";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { Figure, FigureRow } from "../parts/Figure";
import { performanceTexts } from "./performanceTexts";
import styles from "./SopOverviewCard.module.css";

const signedThisMonth = {
  api: api.getMyReservation,
  param: { isAll: 0, status: enumType.invest.statusEnum.SIGNED },
  showMiniBar: false,
  showAttachment: false,
  month: true,
};

/** The adviser's contracts and performance of this month, compared with the targets. */
export const SopOverviewCard: CardFactory = (config, page) => {
  const { independent } = page.context.user;

  const load = async () => mapReply(await api.getPerformanceHistory({ start: 1, limit: 1 }), (months) => months?.[0]);

  const openHistory = () => {
    track.point({ config }, "more");
    page.pushModal(screenName.PERFORMANCE_HISTORY);
  };
  const openSigned = (event: string) => () => {
    track.point({ config }, event);
    page.pushModal(screenName.STUDIO_APPOINT, signedThisMonth);
  };
  const openPerformance = (event: string) => () => {
    track.point({ config }, event);
    void page.runWithLoading(async () => {
      const { success, data, msg } = await api.getCurrentStatisticMonth();
      if (success) page.pushModal(screenName.PERFORMANCE_LIST, { statisticsMonth: data?.statisticMonth, title: "本月" });
      else page.showToast(msg);
    });
  };

  return function SopOverview({ ref }) {
    const { data: month } = useCardData(ref, load, page.showErrorToast);
    const texts = performanceTexts(month);
    const signed = <Figure label="本月签约" value={texts.signed} unit="万元" onPress={openSigned("sign_amount")} />;

    if (!isKro())
      return (
        <CardFrame title="业绩" onMore={openHistory}>
          <FigureRow>
            {signed}
            <span />
          </FigureRow>
        </CardFrame>
      );
    return (
      <CardFrame title="业绩" onMore={openHistory}>
        <p className={styles.beaten}>
          <img src={image.studio.sop.arrow} alt="" />
          您的业绩已击败 <strong>{texts.beaten}</strong> 同级别小伙伴
        </p>
        <FigureRow>
          {signed}
          <Figure label="本月业绩" value={texts.performance} unit="万元" onPress={openPerformance("target_amount")} />
        </FigureRow>
        {!independent && (
          <div className={styles.rates}>
            <FigureRow>
              <Figure label="签约完成率" value={texts.signedRate} note={texts.signTarget} onPress={openSigned("sign_proportion")} />
              <Figure
                label="业绩完成率"
                value={texts.performanceRate}
                note={texts.performanceTarget}
                onPress={openPerformance("target_proportion")}
              />
            </FigureRow>
          </div>
        )}
      </CardFrame>
    );
  };
};
