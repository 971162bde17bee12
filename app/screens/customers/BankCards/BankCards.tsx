import { createRef } from "react";
import { api, image, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { BankCard } from "@/net/records/BankCard";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { BankCardItem } from "./BankCardItem";

export interface BankCardsParams {
  /** The customer's id and name. */
  param: { value: Id; name?: string };
}

/** A customer's bank cards. */
export class BankCards extends Screen<BankCardsParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<BankCard>>();

  #addCard(): void {
    const { value: customerId, name } = this.props.param;
    this.pushModal(screenName.INVESTOR_BANK_ADD, { editType: "add", customerId, name });
  }

  #changeCard(id: number): void {
    const { value: customerId } = this.props.param;
    const onDelete = () => this.#list.current?.removeRows((card) => card.id === id);
    this.pushModal(screenName.INVESTOR_BANK_ADD, { editType: "modify", customerId, id, onDelete });
  }

  override renderHeader() {
    return this.headerWith({ rightIcon: image.strategy.add, rightLabel: "添加银行卡", onPressRight: () => this.#addCard() });
  }

  override renderBody() {
    return (
      <FlatList
        ref={this.#list}
        api={api.getAdvisorBankCardList}
        param={{ customerId: this.props.param.value, orderBy: "create_time", direction: "DESC" }}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => <BankCardItem card={item} onPress={() => this.#changeCard(item.id)} />}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}
