import { createRef } from "react";
import { Invest } from "@/cards/cardLibrary";
import { type InvestmentSide, sideNamesWithCounts, sideNames } from "@/cards/Invest/investmentSides";
import { InvestmentTotal } from "@/cards/InvestmentTotal/InvestmentTotal";
import { api } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { Customer } from "@/net/records/Customer";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { useQuery } from "@/screen/useQuery";
import { FlatList, Screen, MiniBar } from "@/uiKit";
import styles from "./Investments.module.css";

export interface InvestmentsParams {
  investor: Pick<Customer, "id">;
}

interface State {
  isOver: InvestmentSide;
}

/** The investments that a customer holds, and those that have ended. */
export class Investments extends Screen<InvestmentsParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: Investments["props"]) {
    super(props);
    this.state = { ...this.state, isOver: "0" };
  }

  /** Shows the held or the ended investments. If they are already shown, reloads them. */
  #show(isOver: InvestmentSide): void {
    if (isOver === this.state.isOver) this.#list.current?.refresh();
    else this.setState({ isOver });
  }

  override renderBody() {
    const { isOver } = this.state;
    return (
      <div className={styles.page}>
        <SideBar customerId={this.props.investor.id} onToggle={(side) => this.#show(side)} />
        <FlatList
          // The key separates the two lists, so that the ended investments never appear among the held ones.
          key={isOver}
          ref={this.#list}
          api={api.getInvestRecord}
          param={{ customerId: this.props.investor.id, isOver }}
          formatData={({ reservations }) => reservations}
          renderHeader={isOver === "0" ? (page) => <InvestmentTotal amount={page?.totalAmount} /> : undefined}
          renderItem={({ item, index }) => <Invest data={item} isOver={isOver} style={{ padding: index === 0 ? 12 : "0 12px 12px" }} />}
          empty={{ source: false, title: "暂无投资记录" }}
        />
      </div>
    );
  }
}

interface SideBarProps {
  customerId: Id;
  onToggle: (side: InvestmentSide) => void;
}

/** Switches between held and ended investments, and shows the number of each when it has loaded. */
function SideBar({ customerId, onToggle }: SideBarProps) {
  const { data } = useQuery(() => api.getAdvisorHoldAndEndNum({ value: customerId }));
  const labels = data ? sideNamesWithCounts(data) : sideNames;
  return <MiniBar data={labels} marginHorizontal={60} marginVertical={12} onToggle={(key) => onToggle(key === "1" ? key : "0")} />;
}
