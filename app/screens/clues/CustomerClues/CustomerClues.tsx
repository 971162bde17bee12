/*
 * Loads the clues that belong to one customer, page by page, and shows how often and when each
 * last visited. The customer's id selects the rows as `registerId`. A pressed row hands its clue
 * to `#open`, which opens the visitor's page.
 */
import { ClueRow } from "@/cards/cardLibrary";
import { api, convertDate, asNumber } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { visitorTarget } from "@/links/visitorTarget";
import type { Clue } from "@/net/records/Clue";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";

export interface CustomerCluesParams extends Partial<MaybeSignedIn> {
  /** `value` is the customer's id. */
  param: { value: Id };
}

/** Lists the clues that have been merged into a customer. */
export class CustomerClues extends Screen<CustomerCluesParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * All rows share this function, because `ClueRow` passes its own clue to it.
   */
  readonly #open = (clue: Clue) => this.openTarget(visitorTarget(clue));

  /**
   * `??` puts a dash only where a value is missing. A count of 0 is still shown as 访问0次.
   */
  override renderBody() {
    return (
      <FlatList
        leads
        api={api.getRelatedMarketClueList}
        param={{ registerId: this.props.param.value }}
        renderItem={({ item: clue }) => (
          <ClueRow clue={clue} onPress={this.#open}>
            访问{asNumber(clue.accessTimes) ?? "-"}次 最近访问 {convertDate(clue.lastAccessTime, "mmddhhmm") ?? "-"}
          </ClueRow>
        )}
        empty={{ title: "暂无数据" }}
      />
    );
  }
}
