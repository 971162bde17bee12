import { createRef } from "react";
import { api, image, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { deviceEvents } from "@/native/deviceEvents";
import type { Id } from "@/net/records/Id";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { BankCardItem } from "./BankCardItem";

export interface BankCardsParams {
  /** The customer. */
  param: { value: Id; name?: string };
}

/** A customer's bank cards. */
export class BankCards extends Screen<BankCardsParams> {
  static override readonly frame = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  readonly #onUpdate = () => {
    this.#list.current?.refresh();
    deviceEvents.emit("cardNumchange");
  };

  #addCard(): void {
    const { value: customerId, name } = this.props.param;
    this.pushModal(screenName.INVESTOR_BANK_ADD, { editType: "add", customerId, name, onUpdate: this.#onUpdate });
  }

  #changeCard(id: number): void {
    const { value: customerId } = this.props.param;
    this.pushModal(screenName.INVESTOR_BANK_ADD, { editType: "modify", customerId, id, onUpdate: this.#onUpdate });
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
        empty={{ source: image.icon.empty, title: "暂无内容" }}
      />
    );
  }
}
