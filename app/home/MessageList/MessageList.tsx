import { createRef } from "react";
import { InboxRow } from "@/cards/InboxRow/InboxRow";
import { api, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { useToday } from "@/components/useToday";
import { invalidate } from "@/net/liveData";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Divider, FlatList, Screen, Image } from "@/uiKit";
import { shortTime } from "./messageTime";
import { type ShownCategory, shownCategories } from "./shownCategories";

interface MessageListState {
  /** The number of unread messages, including those of categories that aren't shown. */
  AllCount: number;
}

/** The server returns all categories at once, without pages. */
const getCategories = () => api.getMessageList({});

/** The message centre, with the adviser's messages by category. */
export class MessageList extends Screen<{}, MessageListState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<ShownCategory>>();

  constructor(props: MessageList["props"]) {
    super(props);
    this.state = { ...this.state, AllCount: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Updates the main screen, because further messages may have arrived.
    this.onUnmount(() => invalidate("getMessageList", "listLatestMessage"));
  }

  override getTitle(): string | undefined {
    const { AllCount } = this.state;
    return AllCount ? `消息通知(${AllCount})` : super.getTitle();
  }

  /** Opens a category. Its number of unread messages becomes 0, because the platform marks them all as read. */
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

interface CategoryRowProps {
  category: ShownCategory;
  isLast: boolean;
  onPress: () => void;
}

/** A category with its latest message. */
function CategoryRow({ category, ...rest }: CategoryRowProps) {
  useToday();
  return (
    <InboxRow
      {...rest}
      picture={<Image source={category.icon} style={{ width: 40, height: 40 }} />}
      unread={category.count}
      maxCount={999}
      title={category.remindTypeStr}
      time={shortTime(category)}
      lastMessage={category.memo}
    />
  );
}
