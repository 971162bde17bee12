import { formatCurrency, track } from "@/common";
import { isKro } from "@/common/isKro";
import type { ApiResult } from "@/net/call";
import type { FeeOverview } from "@/net/records/ConsultFee";
import type { CardFactory } from "../../engine/CardFactory";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "./CardFrame";
import { Figure, FigureRow } from "./Figure";

type Fees = Pick<FeeOverview, "paidCommissionAmount" | "commissionAmount">;

interface FeeKind {
  /** Used if the page's configuration has no title. */
  title?: string;
  load(): Promise<ApiResult<Fees>>;
  /** The figures on the card, by label. */
  figures: Readonly<Record<string, keyof Fees>>;
}

/** Creates a card with this month's fees. It is only shown in the edition that has fees. */
export function feeCard({ title, load, figures }: FeeKind): CardFactory {
  return (config, page) => {
    const loadFees = async () => mapReply(await load(), (fees) => fees ?? undefined);
    const openFees = () => {
      track.point({ config });
      page.open("action://consult/fee/tab");
    };

    return function Fee({ ref }) {
      const { data } = useCardData(ref, loadFees, page.showErrorToast);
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
