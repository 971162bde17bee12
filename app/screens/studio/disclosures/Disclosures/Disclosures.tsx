/*
 * Loads disclosures through a `FlatList` and draws a card for each product. Pressing a disclosure
 * or its investors opens a target built from the id and `firstProperty`, while "more" hands the
 * loaded record to the sub-list screen. The header opens the search, limited to disclosures by
 * `searchDisclosure`.
 */
import { Disclosure } from "@/cards/cardLibrary";
import { api, image, screenName } from "@/common";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { disclosureTarget, investorsTarget } from "../disclosureTargets";

/** Lists the enterprise's disclosures, such as reports and dividends, by product. */
export class Disclosures extends Screen {
  /**
   * The `FlatList` does the scrolling, so the screen around it must not scroll as well.
   */
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderHeader() {
    const search = () => this.showModal(screenName.SEARCH, { searchDisclosure: true });
    return this.headerWith({ rightIcon: image.discovery.search, rightLabel: "搜索", onPressRight: search });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getPrdDisclosure}
        renderItem={({ item }) => (
          <Disclosure
            data={item}
            onPress={(id, firstProperty) => this.openTarget(disclosureTarget(id, firstProperty))}
            onLookInvestorPress={(productId, firstProperty) => this.openTarget(investorsTarget(productId, firstProperty))}
            onLookMorePress={(disclosure) => this.pushModal(screenName.STUDIO_DISCLOSURE_SUB_LIST, { disclosure })}
          />
        )}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}
