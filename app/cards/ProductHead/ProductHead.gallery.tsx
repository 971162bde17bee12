/*
 * Examples of the top of a product page, one for each way it can be drawn: with a coloured band or
 * a picture, with configured fields or default ones, and with the smaller figures of overseas
 * investments.
 */
import { enumType } from "@/common";
import { ProductHead } from "./ProductHead";

const { TRUST_PLAN, INSURE, P2P, OVERSEAS_INVEST } = enumType.productType;

/**
 * The first field becomes the headline, and the other three just fill the row below it.
 */
const headerFields = [
  { name: "起投金额", value: "100万元" },
  { name: "业绩比较基准", value: "5.6%" },
  { name: "期限", value: "12个月" },
  { name: "付息方式", value: "按季" },
];
const trust = { id: 1, name: "稳盈季季鑫一号", property: TRUST_PLAN, status: 1, headerFields, productReview: "底层资产分散，按季付息。" };
/**
 * Without `headerFields`, `minAmount` supplies the headline, here ¥12,000.00.
 */
const insurance = { id: 2, name: "安心守护重疾险", property: INSURE, minAmount: 12000 };

export default {
  投资产品: <ProductHead product={trust} />,
  "海外投资，字段较长": (
    <ProductHead
      product={{
        ...trust,
        property: OVERSEAS_INVEST,
        headerFields: headerFields.map(({ name, value }) => ({ name, value: `${value}（美元份额）` })),
      }}
    />
  ),
  "P2P，没有字段": <ProductHead product={{ id: 3, name: "月月盈", property: P2P }} />,
  有图片的保险: <ProductHead product={{ ...insurance, pictureUrl: "/pictures/insurance/安心守护.svg" }} />,
  没有图片的保险: <ProductHead product={insurance} />,
};
