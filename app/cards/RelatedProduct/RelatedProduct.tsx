/*
 * Draws up to three sections, each pairing one list with its row component, its heading and its
 * type code. A press travels from the section back to here, where the service is copied and given
 * its type and the `itemKey`, and then on to `onShow`. The caller can therefore use one callback
 * for all three kinds.
 */
import type { CSSProperties } from "react";
import type { PressedService, RelatedServices } from "./RelatedServices";
import { AffairsRow, InsuranceRow, InvestRow } from "./rows";
import { ServiceSection } from "./ServiceSection";

interface RelatedProductProps {
  data: RelatedServices;
  /**
   * Optional: without it, the services can still be pressed, but nothing happens.
   */
  onShow?: (service: PressedService) => void;
  /** Passed to `onShow` with every pressed service. */
  itemKey?: number | string;
  /** Applied to each section. */
  customStyles?: CSSProperties;
}

/** The services that are recommended with an article, an activity or a page to share. */
export function RelatedProduct({ data, onShow, itemKey, customStyles: style }: RelatedProductProps) {
  const { investServices, insServices, businessServices, hideServiceSlogan, hideINSSlogan, hideLMSlogan } = data;
  // `itemKey` and `type` follow the spread, so they replace fields of the same name in a service.
  // The type tells the receiver which kind of record it has, and must match the list.
  return (
    <>
      <ServiceSection
        title={hideServiceSlogan ? undefined : "推荐服务"}
        services={investServices}
        Row={InvestRow}
        onPress={(service) => onShow?.({ ...service, itemKey, type: "KRO" })}
        style={style}
      />
      <ServiceSection
        title={hideINSSlogan ? undefined : "推荐保险"}
        services={insServices}
        Row={InsuranceRow}
        onPress={(service) => onShow?.({ ...service, itemKey, type: "INS" })}
        style={style}
      />
      <ServiceSection
        title={hideLMSlogan ? undefined : "推荐事务"}
        services={businessServices}
        Row={AffairsRow}
        onPress={(service) => onShow?.({ ...service, itemKey, type: "LM" })}
        style={style}
      />
    </>
  );
}
