import { createRef } from "react";
import { Investor } from "@/cards/cardLibrary";
import { api, GlobalNotification, image, listOf } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { customerTarget } from "@/links/customerTarget";
import { FlatList, Screen } from "@/uiKit";

/** The customers who were visitors before. */
export class ConvertedCustomers extends Screen {
  static override readonly frame = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.until(GlobalNotification.updateInvestorListener(() => this.#list.current?.renew()));
  }

  override renderBody() {
    return (
      <FlatList
        ref={this.#list}
        api={api.searchMarketClue}
        formatData={({ list }) => listOf(list)}
        renderItem={({ item }) => <Investor data={item} onPress={(investor) => this.follow(customerTarget(investor, this.signedIn))} />}
        empty={{ source: image.marketing.empty, title: "暂无已转化客户" }}
      />
    );
  }
}
