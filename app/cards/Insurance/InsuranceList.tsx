import { compact, image, style } from "@/common";
import type { ListCall, RecordOf } from "@/components/paging/ListCall";
import type { api } from "@/net/api";
import type { InsuranceReply } from "@/net/call";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { FlatList, type Screen } from "@/uiKit";
import { Insurance } from "./Insurance";
import styles from "./InsuranceList.module.css";

interface Source<Call extends ListCall> {
  api: Call;
  param: RecordOf<Call>;
}

type Props = (Source<typeof api.productAvailable> | Source<typeof api.openAvailable>) & {
  /** Whether the adviser may see the service fees. Replaces `showRate` in the server's records. */
  showRate: boolean;
  /** The screen on which a press on a rate opens the table of all rates. If it is missing, the press does nothing. */
  screen?: Screen;
  onPress: (insurance: InsuranceProduct) => void;
};

type InsuranceCall = (query: never) => Promise<InsuranceReply>;

/** Stands for the last row of the list, which shows a notice instead of a product. */
const notice = { type: "Footer" } as const;

export function InsuranceList({ api: call, param, showRate, screen, onPress }: Props) {
  const renderProduct = (insurance: InsuranceProduct, index: number) => (
    <Insurance
      insurance={{ ...insurance, showRate }}
      screen={screen}
      style={{ ...style.borderBottom, marginTop: index === 0 ? compact.screen.divider.height : 0 }}
      onPress={() => onPress(insurance)}
    />
  );
  return (
    <FlatList<InsuranceCall, InsuranceProduct | typeof notice>
      insurance
      api={call}
      param={param}
      fixedFooterData={notice}
      renderItem={({ item, index }) => ("productId" in item ? renderProduct(item, index) : renderNotice())}
      empty={{ source: image.blank.product, title: "暂无产品" }}
    />
  );
}

const renderNotice = () => <p className={styles.notice}>温馨提示：本页面保险业务仅供宣传使用，均由相关公司提供，并授权使用。</p>;
