/*
 * Maps each kind of service to a common row and fills the gaps with dashes. Insurances and affairs
 * use the row with a picture. Investments use the row with a highlighted figure, unless they turn
 * out to be insurances.
 */
import { enumType } from "@/common";
import { typeOf } from "@/common/productItemModel/ProductFields";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";
import { InvestmentRow } from "../InvestmentRow/InvestmentRow";
import { PicturedRow } from "../PicturedRow/PicturedRow";
import { investFigures } from "./investFigures";

/**
 * The suffix stays even without an amount, giving "-元起". An amount of 0 is shown as "-" too.
 */
const LowestPrice = ({ amount }: { amount?: number | string }) => (
  <>
    {amount || "-"}
    <small>元起</small>
  </>
);

/**
 * The investment list can also hold insurances, which have a picture and a lowest price instead of
 * figures.
 */
export function InvestRow({ service }: { service: Product }) {
  if (typeOf(service) === enumType.productType.INSURE) {
    const { name, smallPic, productReview, minAmount } = service;
    return <PicturedRow name={name} picture={smallPic} note={productReview || "-"} amount={<LowestPrice amount={minAmount} />} />;
  }
  const { name, figures } = investFigures(service);
  // The last two figures swap places: 5%, 100万元起投, 12个月 gives 5% as the highlight, then 12个月
  // before 100万元起投. The default keeps `stress.value` from failing when there are no figures.
  const [stress = {}, second, first] = figures;
  return <InvestmentRow stress={{ value: stress.value, name: stress.label }} title={name} assists={[first?.value, second?.value]} />;
}

/**
 * `||` also skips empty strings, so a blank name or picture address gives way to the second field.
 */
export function InsuranceRow({ service }: { service: InsuranceProduct }) {
  const { productName, prdName, minPic, smallPic, productLightSpot, referencePremium } = service;
  return (
    <PicturedRow
      name={productName || prdName}
      picture={minPic || smallPic}
      note={productLightSpot || "-"}
      amount={<LowestPrice amount={referencePremium} />}
    />
  );
}

/**
 * Here `prdName` takes precedence over `name`. Missing tags become an empty array, which
 * `PicturedRow` still counts as labels, so the name keeps to one line. The price is shown as it
 * comes, since it can contain its own unit, as in "3万元".
 */
export function AffairsRow({ service }: { service: AffairsProduct }) {
  const { prdName, name, smallPic, defaultPictureAddress, countryStr, tags = [], price } = service;
  return (
    <PicturedRow
      name={prdName || name}
      picture={smallPic || defaultPictureAddress}
      band={countryStr || "-"}
      labels={tags}
      amount={price || "-"}
    />
  );
}
