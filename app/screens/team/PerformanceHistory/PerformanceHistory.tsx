/*
 * Feeds a list from the history endpoint and renders a card for each month. A card knows nothing
 * of navigation: it calls back, and the screen then pushes either the signed reservations or the
 * performance list for that card's month.
 */
import { api, convertDate, enumType, screenName } from "@/common";
import type { PerformanceMonth } from "@/net/records/Performance";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { monthText } from "../parts/dateTexts";
import { MonthCard } from "./MonthCard";

/** Lists the adviser's signed amounts and performance by month, with their targets. */
export class PerformanceHistory extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Reuses the reservations screen, narrowed to signed contracts of one month. "2019-05" becomes
   * "201905" for `ym`, and "2019年05月已签约" for the title.
   */
  #openSigned({ statisticsMonth }: PerformanceMonth): void {
    this.pushModal(screenName.STUDIO_APPOINT, {
      api: api.getMyReservation,
      param: { isAll: 0, status: enumType.invest.statusEnum.SIGNED, ym: convertDate(statisticsMonth, "yyyymm") },
      showMiniBar: false,
      showAttachment: false,
      title: `${monthText(statisticsMonth)}已签约`,
    });
  }

  /**
   * The month goes along unconverted because the next screen sends it back to the server as
   * `statisticsMonth`. Only the title gets the readable form.
   */
  #openPerformance({ statisticsMonth }: PerformanceMonth): void {
    this.pushModal(screenName.PERFORMANCE_LIST, { statisticsMonth, title: monthText(statisticsMonth) });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getPerformanceHistory}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => (
          <MonthCard month={item} onSigned={() => this.#openSigned(item)} onPerformance={() => this.#openPerformance(item)} />
        )}
        empty={{ title: "暂无业绩" }}
      />
    );
  }
}
