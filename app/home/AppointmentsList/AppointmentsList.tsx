import { api, image, screenName } from "@/common";
import { messageTarget } from "@/links/messageTarget";
import type { MessageItem } from "@/net/calls/messages";
import type { Id } from "@/net/records/Id";
import { FlatList, Screen } from "@/uiKit";
import { MessageCard } from "./MessageCard";

export interface AppointmentsListParams {
  /** The category whose messages show. */
  remindType: number;
  title?: string;
}

/** The messages of one category. Each leads to what it is about. */
export class AppointmentsList extends Screen<AppointmentsListParams> {
  constructor(props: AppointmentsList["props"]) {
    super(props);
    this.inital({ scrollEnabled: false });
  }

  #openCustomer(id: Id): void {
    const { user } = this.state;
    this.pushModal(screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { id }, user, token: this.token });
  }

  renderDetailList(item: MessageItem, last: boolean) {
    const { user } = this.state;
    const target = user && messageTarget(item, { user, token: user.token });
    return (
      <MessageCard item={item} last={last} onPress={(id) => this.#openCustomer(id)} onShowDetail={target && (() => this.follow(target))} />
    );
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getMessageDetailList}
        param={{ reminderType: this.props.remindType }}
        renderItem={({ item, last }) => this.renderDetailList(item, last)}
        empty={{ source: image.icon.empty, title: "暂无消息" }}
      />
    );
  }
}
