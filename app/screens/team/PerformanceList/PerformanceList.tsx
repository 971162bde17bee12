/*
 * Loads the contracts of the month given in the params and shows each as a product card with three
 * figures. Pressing a card pushes the detail screen with the record's id, which is all that screen
 * needs to load its own data.
 */
import { Product } from "@/cards/cardLibrary";
import { api, screenName, asString } from "@/common";
import type { DateValue } from "@/net/records/DateValue";
import type { PerformanceRecord } from "@/net/records/Performance";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import styles from "./PerformanceList.module.css";

export interface PerformanceListParams {
  /** The month in the server's format. Defaults to the current month. */
  statisticsMonth?: DateValue;
  /** The month's name for the title. */
  title: string;
}

/**
 * Matched by position with the array from `figuresOf`, so a change of order or number has to be
 * made in both.
 */
const labels = ["签约金额", "业绩", "投资人"];

/** Lists the adviser's contracts of a month, with the performance that each counts for. */
export class PerformanceList extends Screen<PerformanceListParams> {
  constructor(props: PerformanceList["props"]) {
    super(props);
    // The title depends on the params, so it is set per instance and not in static options:
    // "2019年05月" becomes "2019年05月业绩".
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

/**
 * Returns amount, performance and investor in the order of `labels`. The middle one is an element
 * for its style, and has a `key` because it sits in an array.
 */
const figuresOf = ({ signAmountStr, performance, investor }: PerformanceRecord) => [
  asTextOrNumber(signAmountStr),
  <span key="performance" className={styles.performance}>
    {asTextOrNumber(performance)}
  </span>,
  asTextOrNumber(investor),
];
