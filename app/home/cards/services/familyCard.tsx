import { track } from "@/common";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import type { ServiceFamily } from "./ServiceFamily";
import type { ServiceItem } from "./ServiceItem";
import { ServiceList } from "./ServiceList";

/** Creates a card with the recommended services of a family. `height` is the card's height with three items. */
export const familyCard =
  (family: ServiceFamily, height: string): CardFactory =>
  (config, page) => {
    const load = () => family.load(page.context);
    const openItem = ({ data }: ServiceItem) => {
      track.point({ config, item: family.attributesOf(data) }, "item_press");
      page.openTarget(family.targetOf(data, page.context));
    };
    const openList = () => {
      track.point({ config }, "more_press");
      family.openList(page);
    };

    return function Services({ ref }) {
      const { data: items, isPending } = useCardData(ref, load);
      if (isPending) return <CardPlaceholder height={height} />;
      if (!items?.length) return null;
      return (
        <CardFrame title={config.title?.text} onMore={openList}>
          <ServiceList items={items} onItemPress={openItem} />
        </CardFrame>
      );
    };
  };
