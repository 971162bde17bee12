/*
 * Loads the interest statistic of one owner, parses it into weighted names and draws them as bars;
 * while loading or after a failure it looks the same as without interests, because there are no
 * bars.
 */
import { Chart } from "@/cards/cardLibrary";
import { api, asNumber } from "@/common";
import type { Id } from "@/net/records/Id";
import { useQuery } from "@/screen/useQuery";
import { ExplainedBlock } from "../parts/ExplainedBlock";
import { parsePreferences } from "../parts/parsePreferences";

const meaning =
  "基于微信用户访问您分享的资讯、转发助手文章及产品等数据信息，利用AI大数据智能分析客户投资偏好。温馨提示：预测结果仅供参考。";

/** The interests of the adviser's visitors. Hidden if there are none. */
export function Preferences({ ownerId }: { ownerId: Id }) {
  const { data } = useQuery(() => api.marketingUserPreferNum({ ownerId }));
  // The position serves as key, so two interests with the same name remain distinct.
  const bars = parsePreferences(data?.statistic).map(({ name, weight }, key) => ({ key, text: name, value: asNumber(weight) }));
  if (bars.length === 0) return null;
  return (
    <ExplainedBlock title="投资偏好" explanation={[meaning]}>
      <Chart.Bar data={bars} />
    </ExplainedBlock>
  );
}
