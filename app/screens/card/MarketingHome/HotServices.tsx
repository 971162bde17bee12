/*
 * Lists the services recommended on the adviser's card, and lets the adviser open, remove or add
 * them. `useRecommended` supplies the rows and the actions. While the services load, or after a
 * failure, an indicator or an error with a retry takes the place of the whole list.
 */
import { DotLoading } from "antd-mobile";
import { InsuranceKro, Product } from "@/cards/cardLibrary";
import { enumType, productItemModel, screenName } from "@/common";
import { typeOf } from "@/common/productItemModel/ProductFields";
import type { SignedIn } from "@/common/User";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { Product as Service } from "@/net/records/Product";
import { Button, SwipeRow } from "@/uiKit";
import { services } from "../SmartCard/sections";
import { MAX_ITEMS, type SectionHost, useRecommended } from "../SmartCard/useRecommended";
import styles from "./MarketingHome.module.css";

interface Props {
  context: SignedIn;
  host: SectionHost;
}

/** The services that the adviser recommends on the business card. */
export function HotServices({ context, host }: Props) {
  const { rows = [], isLoading, failure, retry, currentIds, remove } = useRecommended(services, context, host);
  const open = (service: Service) => {
    const target = services.target(service, context);
    // If the service has no target, the host gets that empty value. Otherwise the service's name
    // replaces any title in the props.
    host.openTarget(target && { ...target, props: { ...target.props, title: service.name } });
  };
  const add = async () => {
    const ids = await currentIds();
    // Without ids, for example after a failed reload, the picker stays closed. An empty list still
    // opens it.
    if (ids) host.showModal(screenName.LEADS_HEADLINE_ADD_PRODUCT, { addLeads: true, ids });
  };

  if (isLoading) return <DotLoading className={styles.loading} />;
  // Compares with undefined, because the message of a failure may be an empty string.
  if (failure !== undefined) return <FailureView msg={failure} onRetry={retry} />;
  return (
    <div className={styles.services}>
      {rows.slice(0, MAX_ITEMS).map(({ item, id, entryId }) => (
        <SwipeRow key={id} onDelete={entryId === undefined ? undefined : () => void remove(entryId)}>
          {typeOf(item) === enumType.productType.INSURE ? (
            <InsuranceKro insurance={item} onPress={open} />
          ) : (
            <Product product={item} model={productItemModel.detailToModel(item)} onPress={open} />
          )}
        </SwipeRow>
      ))}
      {rows.length < MAX_ITEMS && (
        <div className={styles.add}>
          <Button onPress={() => void add()}>添加产品</Button>
        </div>
      )}
    </div>
  );
}
