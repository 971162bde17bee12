/*
 * Shows the three kinds of recommended services, each in a group with two rows. The services come
 * from the examples of the related products, and all rows share the same empty actions. Long names
 * and missing entries are included to show how the panel copes with them.
 */
import { exampleServices } from "../RelatedProduct/exampleServices";
import { AffairsEntryRow } from "./AffairsEntryRow";
import { InsuranceEntryRow } from "./InsuranceEntryRow";
import { InvestEntryRow } from "./InvestEntryRow";

const actions = { onEdit: () => {}, onShow: () => {} };
const { trust, insured, criticalIllness, office } = exampleServices;
/**
 * Long enough to test how the heading cuts off a title that shares its line with the pencil.
 */
const longName = "恒远私募股权投资母基金第三期（医疗健康与先进制造双主题专项）份额";

export default {
  投资: (
    <>
      <InvestEntryRow product={{ entry: { entity: trust } }} status="募集中" {...actions} />
      <br />
      <InvestEntryRow product={{ entry: { entity: { ...trust, name: longName, annualReturn: "3.80%-12.00%（浮动）" } } }} {...actions} />
    </>
  ),
  保险: (
    <>
      <InsuranceEntryRow product={{ entry: { realm: "INS", entity: criticalIllness } }} {...actions} />
      <br />
      <InsuranceEntryRow product={{ entry: { realm: "PRODUCT", entity: insured } }} {...actions} />
    </>
  ),
  事务: (
    <>
      <AffairsEntryRow product={{ entry: { entity: { ...office, name: longName } } }} {...actions} />
      <br />
      <AffairsEntryRow product={{}} {...actions} />
    </>
  ),
};
