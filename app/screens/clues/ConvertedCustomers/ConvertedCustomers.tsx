/*
 * Shows the converted customers in a single list. Pressing one builds a target from the customer
 * and the signed-in user, and `openTarget` opens it.
 */
import { Investor } from "@/cards/cardLibrary";
import { api, image, asArray } from "@/common";
import { customerTarget } from "@/links/customerTarget";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";

/** The customers who were visitors before. */
export class ConvertedCustomers extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * The rows of this call come under `list`, so `formatData` has to take them out.
   */
  override renderBody() {
    return (
      <FlatList
        api={api.searchMarketClue}
        formatData={({ list }) => asArray(list)}
        renderItem={({ item }) => <Investor data={item} onPress={(investor) => this.openTarget(customerTarget(investor, this.signedIn))} />}
        empty={{ source: image.marketing.empty, title: "暂无已转化客户" }}
      />
    );
  }
}
