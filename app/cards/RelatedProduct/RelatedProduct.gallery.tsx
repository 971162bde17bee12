/*
 * Examples of the recommended services, once with all three kinds well filled and once with hardly
 * any data.
 */
import { exampleServices } from "./exampleServices";
import { RelatedProduct } from "./RelatedProduct";

const { trust, insured, criticalIllness, office } = exampleServices;
const inset = { margin: "12px 14px" };
const longName = "恒远私募股权投资母基金第三期（医疗健康与先进制造双主题专项）份额";

const all = {
  investServices: [
    trust,
    { ...trust, name: longName, headerFields: [{ name: "成立以来年化收益率（费后）", value: "12.85%-18.60%" }] },
    insured,
  ],
  insServices: [criticalIllness],
  businessServices: [office],
};

/**
 * Property 9 sends the second entry to the insurance layout, although it is in the investment
 * list. The insurance has an empty `productName`, so `prdName` is shown.
 */
const bare = {
  investServices: [
    { id: 1, name: "" },
    { id: 2, name: "", property: 9 },
  ],
  insServices: [{ productId: 3, productName: "", prdName: `${longName}的保险` }],
  businessServices: [{ id: 4, name: longName }],
};

export default {
  三类服务: <RelatedProduct data={all} customStyles={inset} />,
  缺少图片与资料: <RelatedProduct data={bare} customStyles={inset} />,
};
