import { api } from "@/common";
import { customerTarget } from "@/links/customerTarget";
import type { Notice } from "@/net/records/Notice";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { NoticeCard } from "./NoticeCard";
import { noticeTarget } from "./noticeTarget";

/** Lists the customers who have booked a consultation, with the content through which they did so. */
export class Notices extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #renderNotice = ({ item }: { item: Notice }) => {
    const target = noticeTarget(item, this.signedIn);
    const openCustomer = () => this.openTarget(customerTarget({ id: item.investorId }, this.signedIn));
    return <NoticeCard notice={item} onPressCustomer={openCustomer} onPress={target && (() => this.openTarget(target))} />;
  };

  override renderBody() {
    return <FlatList api={api.searchNotice} renderItem={this.#renderNotice} empty={{ title: "暂无内容" }} />;
  }
}
