/*
 * Shows today's new visitors below a search entry and their number. The list loads its own rows
 * and reports each finished load, from which the screen takes the total for its head. A row has
 * two separate actions: one opens the target that `visitorTarget` derives from the visitor, the
 * other pushes a detail screen with the visitor as `item`.
 */
import { api, image, screenName } from "@/common";
import { visitorTarget } from "@/links/visitorTarget";
import type { Visitor } from "@/net/records/Visitor";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { NewVisitorRow } from "../parts/NewVisitorRow";
import { SearchEntry } from "../parts/SearchEntry";
import { totalIn } from "../parts/totalIn";
import styles from "./NewVisitors.module.css";

/** Lists the people who opened one of the adviser's shares for the first time today. */
export class NewVisitors extends Screen<{}, { total?: number }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #search = () => this.showModal(screenName.LEADS_TRACK_LIST_SEARCH, { searchType: "TRACK_INCREASE" });

  readonly #openVisitor = (visitor: Visitor) => this.openTarget(visitorTarget(visitor));

  readonly #openPath = (item: Visitor) => this.pushModal(screenName.LEADS_TRACK_INCREASE_DETAIL, { item });

  override renderBody() {
    // Undefined until a reply has contained a total, which shows "-". A later reply without one
    // keeps the known number, and 0 is shown as a number because `??` replaces only null and
    // undefined.
    const { total } = this.state;
    return (
      <>
        <div className={styles.head}>
          <SearchEntry onPress={this.#search} />
          <p>
            今日新增<b>{total ?? "-"}</b>个线索
          </p>
        </div>
        <FlatList
          leads
          api={api.getTodayNew}
          endLoading={(reply) => this.setState({ total: totalIn(reply) ?? total })}
          renderItem={({ item }) => <NewVisitorRow visitor={item} onOpenVisitor={this.#openVisitor} onOpenPath={this.#openPath} />}
          empty={{ source: image.marketing.empty, title: "今日暂无新增线索" }}
        />
      </>
    );
  }
}
