import { Product } from "@/cards/cardLibrary";
import { api, screenName, asString } from "@/common";
import type { DateValue } from "@/net/records/DateValue";
import type { PerformanceRecord } from "@/net/records/Performance";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import styles from "./PerformanceList.module.css";

export interface PerformanceListParams {
  /** As the server names it; the present one when absent. */
  statisticsMonth?: DateValue;
  /** What the title calls the month. */
  title: string;
}

const labels = ["签约金额", "业绩", "投资人"];

/** The contracts of a month, with what each counts. */
export class PerformanceList extends Screen<PerformanceListParams> {
  constructor(props: PerformanceList["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, title: `${props.title}业绩` });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getPerformanceList}
        param={{ statisticsMonth: this.props.statisticsMonth }}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => (
          <>
            <Product
              product={{ name: asString(item.productName) ?? "" }}
              model={[figuresOf(item), labels]}
              onPress={() => this.pushModal(screenName.PERFORMANCE_DETAIL, { performanceId: item.id })}
            />
            {HSpaceing}
          </>
        )}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}

const figuresOf = ({ signAmountStr, performance, investor }: PerformanceRecord) => [
  asTextOrNumber(signAmountStr),
  <span key="performance" className={styles.performance}>
    {asTextOrNumber(performance)}
  </span>,
  asTextOrNumber(investor),
];
