import { createRef } from "react";
import { TransmitHistory } from "@/cards/cardLibrary";
import { api, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { OwnerContent } from "@/net/records/OwnerContent";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";

/** The articles that the adviser has forwarded, each with the number of its readers. */
export class ForwardingHistory extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<OwnerContent>>();

  readonly #openReaders = ({ id }: OwnerContent) => this.pushModal(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id } });

  readonly #delete = this.oneAtATime(async ({ id, title }: OwnerContent) => {
    if (!(await this.confirm(`删除后不可恢复，确定还要删除该文章吗?\n${title || "-"}`))) return;
    const { success } = await this.callServer(withFallbackMessage(api.deleteMomentsHistoryArticle, "删除失败"), { ownerContentId: id });
    if (success) this.#list.current?.removeRows((article) => article.id === id);
  });

  override renderBody() {
    return (
      <FlatList
        ref={this.#list}
        leads
        api={api.listMomentsHistoryArticle}
        empty={{ title: "您还没有转发过文章" }}
        renderItem={({ item }) =>
          item && (
            <>
              {HSpaceing}
              <TransmitHistory data={item} onPressItem={this.#openReaders} onDeleteItem={this.#delete} />
            </>
          )
        }
      />
    );
  }
}
