import { createRef } from "react";
import { Invest } from "@/cards/cardLibrary";
import { countedSides, type InvestmentSide, sideNames } from "@/cards/Invest/investmentSides";
import { InvestmentTotal } from "@/cards/InvestmentTotal/InvestmentTotal";
import { api } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { Customer } from "@/net/records/Customer";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import styles from "./Investments.module.css";

export interface InvestmentsParams {
  investor: Pick<Customer, "id">;
}

interface State {
  isOver: InvestmentSide;
  labels: typeof sideNames;
}

/** What a customer has invested in, held and ended. */
export class Investments extends Screen<InvestmentsParams, State> {
  static override readonly frame = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: Investments["props"]) {
    super(props);
    this.state = { ...this.state, isOver: "0", labels: sideNames };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.untilHad(() => this.#count());
  }

  /** The list tells of a failure; without the numbers the labels say enough. */
  async #count(): Promise<boolean> {
    const { success, data } = await api.getAdvisorHoldAndEndNum({ value: this.props.investor.id });
    if (success) this.setState({ labels: countedSides(data) });
    return success;
  }

  /** Each side has a list of its own, so that none shows what belongs to the other. */
  #show(isOver: InvestmentSide): void {
    if (isOver === this.state.isOver) this.#list.current?.refresh();
    else this.setState({ isOver });
  }

  override renderBody() {
    const { isOver, labels } = this.state;
    return (
      <div className={styles.page}>
        <MiniBar data={labels} marginHorizontal={60} marginVertical={12} onToggle={(key) => this.#show(key === "1" ? key : "0")} />
        <FlatList
          key={isOver}
          ref={this.#list}
          api={api.getInvestRecord}
          param={{ customerId: this.props.investor.id, isOver }}
          formatData={({ reservations }) => reservations}
          renderHeader={isOver === "0" ? (page) => <InvestmentTotal amount={page?.totalAmount} /> : undefined}
          renderItem={({ item, index }) => <Invest data={item} isOver={isOver} style={{ padding: index === 0 ? 12 : "0 12px 12px" }} />}
          empty={{ title: "暂无投资记录" }}
        />
      </div>
    );
  }
}
