import { enumType } from "@/common/enumType";
import { BannerType, InputType } from "@/common/enumType/banners";
import type { Activity } from "./activities";
import type { Article } from "./articles";
import { example, firstId } from "./examples";
import type { Product } from "./products";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { VIDEO_CONTENT, GRAPHIC_CONTENT } = enumType.collegeType;

/** The app's positions for banners. At `collegeAdvertisement` it shows only the first one. */
const [home, college, collegeAdvertisement] = [3, 7, 8];

export interface Banner {
  position: number;
  /** The text on the picture. */
  slogan: string;
  inputType: number;
  category?: number;
  objId?: number | string;
  objName?: string;
  /** `objParams` and `otherParams` are JSON. */
  objParams?: string;
  otherParams?: string;
  /** A path in the app, or on the enterprise's site if it begins with "/share". */
  url?: string;
}

/** Returns the fields of a banner that opens a record, as chosen in the back office. */
const chosen = (category: number, objId: number | string, objName: string, details?: object) => ({
  inputType: InputType.SELECT,
  category,
  objId,
  objName,
  objParams: JSON.stringify(details ?? null),
});

const typed = (url: string) => ({ inputType: InputType.INPUT, url });

export function seedBanners(products: Product[], [article]: Article[], [activity]: Activity[]): Banner[] {
  const { investmentProduct, affairsProduct, insuranceProduct, layoutProduct } = example;
  const infrastructure = products.find(({ name, state }) => name.startsWith("珠江基础设施信托") && state === "on sale")!;
  const classic = { firstProperty: INVEST_SERVICE, newTemplate: 1 };
  const laidOut = { firstProperty: INVEST_SERVICE_NEW, property: Number(layoutProduct.templateId) };
  const { PRODUCT, PRODUCT_INS, PRODUCT_TRANS, PRODUCT_MARKETING, PRODUCT_CONTENT, PRODUCT_COURSE, INVESTOR_TRAINING, LIVE_SHOW } =
    BannerType;
  return [
    { position: home, slogan: "稳健打底 从容安排", ...chosen(PRODUCT, investmentProduct.id, investmentProduct.name, classic) },
    { position: home, slogan: "珠江 基础设施信托", ...chosen(PRODUCT, infrastructure.id, infrastructure.name, classic) },
    { position: home, slogan: "一份安心，相伴终身", ...chosen(PRODUCT_INS, insuranceProduct.productId, insuranceProduct.productName) },
    { position: home, slogan: "客户沙龙 火热报名", ...chosen(PRODUCT_MARKETING, activity!.no, activity!.name) },
    { position: home, slogan: "多策略 更从容", ...chosen(PRODUCT, layoutProduct.no, layoutProduct.name, laidOut) },
    { position: home, slogan: "家庭资产配置报告", ...typed(`/share/discoverNews?value=${example.article.outId}`) },

    { position: college, slogan: "新人必修课", ...chosen(PRODUCT_COURSE, firstId.course, "新人必修课", { type: VIDEO_CONTENT }) },
    {
      position: college,
      slogan: "家庭资产配置十讲",
      ...chosen(INVESTOR_TRAINING, firstId.educationItem, "家庭资产配置十讲"),
      otherParams: JSON.stringify({ type: "TOPIC" }),
    },
    { position: college, slogan: "家里的钱放哪里", ...chosen(LIVE_SHOW, firstId.liveShow, "资产配置直播") },
    { position: college, slogan: "家庭资产怎么配", ...chosen(PRODUCT_CONTENT, article!.id, article!.title) },
    { position: college, slogan: "走进家族办公室", ...chosen(PRODUCT_TRANS, affairsProduct.id, affairsProduct.name) },
    { position: college, slogan: "银行频道上线", ...typed("/bankChannel") },

    {
      position: collegeAdvertisement,
      slogan: "合规展业十问",
      ...typed(`/institutedetails?value=${firstId.course + 1}&type=${GRAPHIC_CONTENT}`),
    },
    { position: collegeAdvertisement, slogan: "量化策略开放日", ...typed(`/liveshow?value=${firstId.liveShow + 3}`) },
  ];
}
