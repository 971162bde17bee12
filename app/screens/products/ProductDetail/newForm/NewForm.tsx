import { Header } from "@/cards/cardLibrary";
import { enumType, image, api } from "@/common";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import type { Product, ProductTailField } from "@/net/records/Product";
import { useQuery } from "@/screen/useQuery";
import { Card, HSpaceing, ParallaxScrollTabView, TabPage, FactList } from "@/uiKit";
import { NetValueChart } from "../NetValueChart/NetValueChart";
import { LatestNetValues } from "./LatestNetValues";

const { ATTACH, PRD_ANNOUNCEMENT, PRD_ACCOUNT } = enumType.productTailType;
const { P2P, INSURE } = enumType.productType;

/** The icons of the sections with files or accounts. All other sections are texts. */
const relatedIcons: Readonly<Record<string, string>> = {
  [ATTACH.value]: image.investor.apin,
  [PRD_ANNOUNCEMENT.value]: image.service.detail.announce,
  [PRD_ACCOUNT.value]: image.service.detail.collectAccount,
};

interface NewFormProps {
  product: Product;
  openHistory: (netValues: NetValue[]) => void;
  openSection: (section: ProductTailField) => void;
}

/** A product in the newer form, which consists of the fields and sections that the enterprise has chosen. */
export function NewForm({ product, openHistory, openSection }: NewFormProps) {
  const tailFields = product.tailFields ?? [];
  const rowOf = (section: ProductTailField) => ({
    icon: relatedIcons[section.key],
    name: section.name,
    onPress: () => openSection(section),
  });
  const isRelated = ({ key }: ProductTailField) => key in relatedIcons;
  return (
    <ParallaxScrollTabView renderHeaderItem={<Head product={product} openHistory={openHistory} />}>
      {tailFields.length > 0 && [
        <TabPage key="fields" tabLabel="详细信息">
          <DetailFields productId={product.id} fields={product.detailFields ?? []} />
        </TabPage>,
        <TabPage key="texts" tabLabel="产品介绍">
          <Card type="setting" data={{ data: tailFields.filter((section) => !isRelated(section)).map(rowOf) }} />
        </TabPage>,
        <TabPage key="related" tabLabel="相关信息">
          <Card type="setting" data={{ data: tailFields.filter(isRelated).map(rowOf) }} />
        </TabPage>,
      ]}
    </ParallaxScrollTabView>
  );
}

function Head({ product, openHistory }: Pick<NewFormProps, "product" | "openHistory">) {
  const { id, property } = product;
  const hasNetValues = isFund(product);
  return (
    <>
      <Header product={product} />
      {hasNetValues && (
        <>
          <NetValueChart param={{ productId: id }} />
          {HSpaceing}
          <LatestNetValues productId={id} openHistory={openHistory} />
        </>
      )}
      {/* Separates the head from the tabs. Other products need no gap: their head ends with the line 点评, which has no background. */}
      {(hasNetValues || property === P2P || property === INSURE) && HSpaceing}
    </>
  );
}

interface DetailFieldsProps {
  productId: Id;
  fields: NonNullable<Product["detailFields"]>;
}

/** A product's data, a row for each field. */
function DetailFields({ productId, fields }: DetailFieldsProps) {
  const { data, isPending } = useQuery(() => api.getRepayType({ id: Number(productId) }));
  // The row of the repayment method is blank while its text is loading, and left out if the text is empty.
  const repayWay = isPending ? undefined : (data?.repayWay ?? "");
  const facts = fields
    .map(({ key, name, value }) => ({ name, text: key === "repayType" ? repayWay : value || "暂无" }))
    .filter(({ text }) => text !== "");
  return <FactList facts={facts} gap={40} />;
}
