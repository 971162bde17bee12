import { createRef } from "react";
import { Strategy } from "@/cards/cardLibrary";
import { api, image, screenName } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult, Paging } from "@/net/call";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import type { ByValue, Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import { ENTERPRISE_AUTHOR_ID } from "../ENTERPRISE_AUTHOR_ID";
import styles from "./PlanList.module.css";

export interface PlanListParams extends Partial<MaybeSignedIn> {
  /** `getAssetsList` for the enterprise's and the adviser's plans, `getReservationAssets` for those that were sent to a customer. */
  api: (query: ByValue & Paging) => Promise<ApiResult<AssetsPlan[]>>;
  /** The customer's `investorId`. */
  value?: Id;
  /** Set for a customer's plans, which aren't divided into the enterprise's and the adviser's. */
  hideMiniBar?: boolean;
}

const sides = { base: "基础资产配置", own: "我的资产配置" };

/** Lists asset plans: the enterprise's and the adviser's own, or those of one customer. */
export class PlanList extends Screen<PlanListParams, { side: keyof typeof sides }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: PlanList["props"]) {
    super(props);
    this.state = { ...this.state, side: "base" };
  }

  #show(side: keyof typeof sides): void {
    if (side === this.state.side) this.#list.current?.refresh();
    else this.setState({ side });
  }

  #author(): Id | undefined {
    const { api: source, value } = this.props;
    if (source !== api.getAssetsList) return value;
    return this.state.side === "own" ? this.signedIn.user.id : ENTERPRISE_AUTHOR_ID;
  }

  #open({ id: value, outId }: AssetsPlan): void {
    const { side } = this.state;
    this.pushModal(screenName.STRATEGY_DETAIL, {
      ...this.signedIn,
      value,
      outId,
      api: this.props.hideMiniBar ? api.getReservationAssetsDetail : api.getAssetsDetail,
      my: side === "own",
      title: `${sides[side]}详情`,
    });
  }

  override renderHeader() {
    if (this.state.side !== "own") return this.header;
    return this.headerWith({
      rightIcon: image.strategy.add,
      rightLabel: "添加资产配置方案",
      onPressRight: () => this.showModal(screenName.STRATEGY_ADD, this.signedIn),
    });
  }

  override renderBody() {
    const { hideMiniBar = false, api: source } = this.props;
    const { side } = this.state;
    return (
      <div className={styles.page}>
        {!hideMiniBar && (
          <MiniBar data={sides} marginHorizontal={60} marginVertical={12} onToggle={(key) => this.#show(key === "own" ? key : "base")} />
        )}
        <FlatList
          key={side}
          ref={this.#list}
          api={source}
          param={{ value: this.#author()! }}
          renderItem={({ item }) => (
            <Strategy
              data={item}
              remarkType={hideMiniBar || side === "own" ? "amount" : "risk"}
              style={{ marginBottom: 12 }}
              onPress={() => this.#open(item)}
            />
          )}
          empty={{ title: "暂无资产配置" }}
        />
      </div>
    );
  }
}
