import { api, image } from "@/common";
import { customerTarget } from "@/links/customerTarget";
import type { SignedIn } from "@/net/links";
import type { Notice } from "@/net/records/Notice";
import { FlatList, Screen } from "@/uiKit";
import { NoticeCard } from "./NoticeCard";
import { noticeTarget } from "./noticeTarget";

/** Customers who have asked for a consultation, and through what. */
export class Notices extends Screen {
  static override readonly frame = { scrollEnabled: false };

  get #context(): SignedIn {
    return { user: this.state.user!, token: this.token! };
  }

  readonly #drawNotice = ({ item }: { item: Notice }) => {
    const target = noticeTarget(item, this.#context);
    const openCustomer = () => this.follow(customerTarget({ id: item.investorId }, this.#context));
    return <NoticeCard notice={item} onPressCustomer={openCustomer} onPress={target && (() => this.follow(target))} />;
  };

  override renderBody() {
    if (!this.state.user) return null;
    return <FlatList api={api.searchNotice} renderItem={this.#drawNotice} empty={{ source: image.icon.empty, title: "暂无内容" }} />;
  }
}
