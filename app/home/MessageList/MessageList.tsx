import { createRef } from "react";
import { api, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { invalidate } from "@/net/liveData";
import { Divider, FlatList, Screen } from "@/uiKit";
import { CategoryRow } from "./CategoryRow";
import { type ShownCategory, shownCategories } from "./shownCategories";

interface MessageListState {
  /** Unread messages of all categories, also of those that aren't shown. */
  AllCount: number;
}

/** They all come at once: there are no pages to ask for. */
const getCategories = () => api.getMessageList({});

/** The message centre: what has come for the adviser, by category. */
export class MessageList extends Screen<{}, MessageListState> {
  static override readonly frame = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<ShownCategory>>();

  constructor(props: MessageList["props"]) {
    super(props);
    this.state = { ...this.state, AllCount: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // The bell on the main screen may still show an earlier count.
    this.onUnmount(() => invalidate("getMessageList"));
  }

  override getTitle(): string | undefined {
    const { AllCount } = this.state;
    return AllCount ? `消息通知(${AllCount})` : super.getTitle();
  }

  /** Opening a category reads all of it. */
  onItemClick(category: ShownCategory): void {
    const { remindType, remindTypeStr, count } = category;
    const list = this.#list.current;
    list?.refresh(list.totalData().map((row) => (row === category ? { ...row, count: 0 } : row)));
    this.setState(({ AllCount }) => ({ AllCount: Math.max(AllCount - count, 0) }));
    this.pushModal(screenName.APPOINTMENTSLIST, { remindType, title: remindTypeStr });
  }

  override renderBody() {
    return (
      <FlatList
        ref={this.#list}
        api={getCategories}
        formatData={({ list }) => shownCategories(list)}
        endLoading={({ success, data }) => success && this.setState({ AllCount: data?.count ?? 0 })}
        shouldLoadMore={false}
        renderHeader={() => <Divider height={14} backgroundColor="transparent" />}
        renderFooter={() => <Divider height={20} backgroundColor="transparent" />}
        renderItem={({ item, last }) => <CategoryRow category={item} isLast={last} onPress={() => this.onItemClick(item)} />}
        empty={{ title: "暂无消息通知" }}
      />
    );
  }
}
