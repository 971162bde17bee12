import { api, asRecord } from "@/common";
import { customerTarget } from "@/links/customerTarget";
import { messageTarget } from "@/links/messageTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { MessageItem } from "@/net/calls/messages";
import { invalidate } from "@/net/liveData";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { MessageCard } from "./MessageCard";

export interface CategoryMessagesParams {
  /** The category of the messages. */
  remindType: number;
  title?: string;
}

/** Shows the messages of one category. A message opens the screen for its subject. */
export class CategoryMessages extends Screen<CategoryMessagesParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  renderDetailList(item: MessageItem, last: boolean) {
    const context = this.signedIn;
    const opener = (target: ScreenToOpen | undefined) => target && (() => this.openTarget(target));
    return (
      <MessageCard
        item={item}
        last={last}
        onShowCustomer={opener(customerTarget({ id: asRecord(item.params)?.investorId }, context))}
        onShowDetail={opener(messageTarget(item, context))}
      />
    );
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getMessageDetailList}
        param={{ reminderType: this.props.remindType }}
        // If loading fails, the messages stay unread, but the message centre already shows 0.
        endLoading={({ success }) => success || invalidate("getMessageList")}
        renderItem={({ item, last }) => this.renderDetailList(item, last)}
        empty={{ title: "暂无消息" }}
      />
    );
  }
}
