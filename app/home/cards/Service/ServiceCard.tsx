import { track } from "@/common";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardLists } from "../../engine/useCardLists";
import { CardTabs } from "../parts/CardTabs";
import { tabTitle } from "../parts/tabTitle";
import { insurance } from "../services/insurance";
import { investment } from "../services/investment";
import type { ServiceFamily } from "../services/ServiceFamily";
import type { ServiceItem, ServiceType } from "../services/ServiceItem";
import { ServiceList } from "../services/ServiceList";
import { transaction } from "../services/transaction";

const serviceFamilies: Readonly<Record<ServiceType, ServiceFamily>> = {
  INVEST_SERVICE: investment,
  INS_SERVICE: insurance,
  TRANSACTION_SERVICE: transaction,
};

/** The families in the order of their tabs. `count` is the number of rows. Rows with pictures are higher, so there are fewer of them. */
const families: readonly (readonly [key: ServiceType, title: string, count: number])[] = [
  ["INVEST_SERVICE", "投资服务", 3],
  ["INS_SERVICE", "保险服务", 2],
  ["TRANSACTION_SERVICE", "事务服务", 2],
];

const HEIGHT = "calc(88px + max(204px, 33px + 160 * var(--unit)))";

/** The recommended services of each family, in tabs. */
export const ServiceCard: CardFactory = (config, page) => {
  const loaders = families.map(
    ([key]) =>
      () =>
        serviceFamilies[key].load(page.context),
  );
  const openItem = (item: ServiceItem) => {
    track.point({ config, item }, "content");
    page.openTarget(serviceFamilies[item.serviceType].targetOf(item.data, page.context));
  };
  const openList = (active: { key: ServiceType; title: string }) => {
    track.point({ config, active }, "more");
    serviceFamilies[active.key].openList(page);
  };
  // The event contains the tab's index in the configuration, which may differ from its position on the screen.
  const reportTab = ({ key }: { key: ServiceType }) => track.point({ config, i: config.titles?.findIndex(({ id }) => id === key) }, "type");

  return function Service({ ref }) {
    const { lists, isPending } = useCardLists(ref, loaders);
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    const tabs = families.map(([key, title, count], index) => {
      const items = lists[index]!.slice(0, count);
      return {
        key,
        title: tabTitle(config, key, title),
        content: items.length > 0 && <ServiceList items={items} onItemPress={openItem} />,
      };
    });
    return <CardTabs tabs={tabs} onChangeTab={reportTab} onMore={openList} />;
  };
};
