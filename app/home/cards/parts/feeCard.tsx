import { formatCurrency, track } from "@/common";
import { isKro } from "@/common/isKro";
import type { ApiResult } from "@/net/call";
import type { FeeOverview } from "@/net/records/ConsultFee";
import type { CardFactory } from "../../engine/CardFactory";
import { readReply } from "../../engine/readReply";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "./CardFrame";
import { Figure, FigureRow } from "./Figure";

type Fees = Pick<FeeOverview, "paidCommissionAmount" | "commissionAmount">;

interface FeeKind {
  /** Where the description gives none. */
  title?: string;
  load(): Promise<ApiResult<Fees>>;
  /** What shows, by its label. */
  figures: Readonly<Record<string, keyof Fees>>;
}

/** Makes a card of this month's fees. Enterprises that reckon them elsewhere don't see it. */
export function feeCard({ title, load, figures }: FeeKind): CardFactory {
  return (config, page) => {
    const loadFees = async () => readReply(await load(), (fees) => fees ?? undefined);
    const openFees = () => {
      track.point({ config });
      page.open("action://consult/fee/tab");
    };

    return function Fee({ ref }) {
      const { data } = useCardData(ref, loadFees, page.showLoadError);
      if (!isKro()) return null;
      return (
        <CardFrame title={config.title?.text || title} onMore={openFees}>
          <FigureRow>
            {Object.entries(figures).map(([label, field]) => (
              <Figure key={label} label={label} value={formatCurrency(data?.[field])} unit="元" />
            ))}
          </FigureRow>
        </CardFrame>
      );
    };
  };
}
