import { StepItem } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { ParallaxPageProps } from "@/components/ParallaxScrollTabView/ParallaxPage";
import type { Visitor } from "@/net/records/Visitor";
import { ParallaxList } from "@/uiKit";
import { InteractionStep } from "./InteractionStep";
import { timelineStyle } from "./timelineStyle";

interface Props extends Omit<ParallaxPageProps, "ref"> {
  customer: Visitor;
}

/** Lists what the visitor has opened and forwarded. */
export function VisitorInteractions({ customer, headerHeight }: Props) {
  return (
    <ParallaxList
      headerHeight={headerHeight}
      // Without an id, the server might return the records of all visitors.
      api={customer.wechatId ? api.getMarketClueList : undefined}
      param={{ wechatInfoId: customer.wechatId }}
      empty={{ title: "暂无互动记录" }}
      containerStyle={timelineStyle}
      renderItem={(interaction, index, all) => (
        <StepItem stepItem={<InteractionStep interaction={interaction} />} isLast={index === all.length - 1} />
      )}
    />
  );
}
