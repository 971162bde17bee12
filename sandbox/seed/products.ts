import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import { example, firstId } from "./examples";
import { seededRandom, type Random } from "./random";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export type ProductState = "on sale" | "sold out" | "withdrawn" | "hidden";

export interface ProductCategory {
  id: number;
  name: string;
  /** The family, a value of `productFirstProperty`. */
  firstProperty: ProductFamily;
  /** A value of `productType`. For products with their own layout it is the id of their template. */
  property: number;
  /** The name of a file among the app's category icons. */
  icon: string;
  visible: boolean;
}

export interface Product {
  /** Unique over all families. The calls have another name for it in each family. */
  id: number;
  outId: string;
  /** Only products with their own layout have a number. */
  no?: string;
  family: ProductFamily;
  categoryId: number;
  name: string;
  state: ProductState;
  /** The minimum amount of an investment, the price of an affairs service or the yearly premium of an insurance, in 万元. */
  price: number;
  /** A code of `currency` if the price isn't in yuan. `price` is then in ten thousands of that currency. */
  currency?: number;
  /** In percent. */
  annualReturn?: number;
  /** In months. */
  term?: number;
  /** A bit of `customerRiskLevel`. Customers with a lower level may not buy the product. */
  riskValue: number;
  /** The total amount that may be reserved, in the unit of `price`. */
  quota: number;
  /** A value of `productType`, if it differs from that of the category. */
  property?: number;
  /** A value of `termType`, if the product pays back in instalments. */
  termType?: string;
  /** Whether the services send the product in an older form. */
  isOlder?: true;
}

const [trust, securities, affairs, insurance, layout, overseas] = [0, 1, 2, 3, 4, 5].map((index) => firstId.category + index) as [
  number,
  number,
  number,
  number,
  number,
  number,
];

export function seedCategories(): ProductCategory[] {
  const { TRUST_PLAN, SECURITY_PRIVATE_FUND, OVERSEAS_INVEST } = enumType.productType;
  return [
    { id: trust, name: "固定收益", firstProperty: INVEST_SERVICE, property: TRUST_PLAN, icon: "trust.png", visible: true },
    {
      id: securities,
      name: "证券私募",
      firstProperty: INVEST_SERVICE,
      property: SECURITY_PRIVATE_FUND,
      icon: "securities.png",
      visible: true,
    },
    {
      id: layout,
      name: "精选基金",
      firstProperty: INVEST_SERVICE_NEW,
      property: Number(example.layoutProduct.templateId),
      icon: "fund.png",
      visible: true,
    },
    { id: insurance, name: "保险服务", firstProperty: INS_SERVICE, property: 0, icon: "insurance.png", visible: true },
    { id: affairs, name: "事务服务", firstProperty: TRANSACTION_SERVICE, property: 0, icon: "affairs.png", visible: true },
    { id: overseas, name: "海外投资", firstProperty: INVEST_SERVICE, property: OVERSEAS_INVEST, icon: "overseas.png", visible: false },
  ];
}

/**
 * Returns products with unusual forms. They come after all others and aren't used for random reservations, so that a new one
 * here doesn't change any other record.
 */
export function seedProductsOfOtherForms(): Product[] {
  const { P2P, TRUST_PLAN } = enumType.productType;
  const US_DOLLAR = 2;
  const shared = { family: INVEST_SERVICE, categoryId: trust, state: "on sale", riskValue: 2, quota: 8000 } as const;
  const { PERIODIC } = enumType.product.termType;
  return [
    {
      ...shared,
      id: 20201,
      outId: "kp20201",
      name: "月月盈优选债权",
      property: P2P,
      termType: PERIODIC.value,
      price: 10,
      annualReturn: 5.4,
      term: 12,
    },
    {
      ...shared,
      id: 20202,
      outId: "kp20202",
      name: "安享信托二期",
      property: TRUST_PLAN,
      isOlder: true,
      price: 100,
      annualReturn: 6.2,
      term: 24,
    },
    {
      ...shared,
      id: example.overseasProduct.id,
      outId: `kp${example.overseasProduct.id}`,
      name: "环球优选美元债一期",
      categoryId: overseas,
      state: "sold out",
      riskValue: 8,
      price: 20,
      currency: US_DOLLAR,
      annualReturn: 5.8,
      term: 36,
    },
  ];
}

interface Line {
  family: ProductFamily;
  categoryId: number;
  firstId: number;
  prefix: string;
  /** If there are fewer names than products, the remaining products get the last name with a number. */
  names: string[];
  count: number;
}

const insuranceNames = [
  "颐享岁月养老年金保险",
  "恒盈世代增额终身寿险",
  "寰宇臻选高端医疗险",
  "启航少儿教育金保险",
  "金穗满仓两全保险",
  "康佑双全重疾险（多次赔付）",
  "悦享金生年金保险（分红型）",
  "传世金典终身寿险（尊享版，可搭配保险金信托）",
  "安和人生养老年金保险",
  "守护优加少儿重疾险",
  "福满堂两全保险",
  "云程万里教育金保险",
  "瑞享丰年年金保险（万能型）",
  "挚爱长青终身寿险",
  "全家无忧中端医疗险",
  "鑫耀传承增额终身寿险",
  "康宁相伴重疾险",
  "松鹤延年养老年金保险",
  "稳健人生两全保险（分红型）",
  "暖阳年金保险",
];

/** The first category has three pages of products. */
const lines: Line[] = [
  {
    family: INVEST_SERVICE,
    categoryId: trust,
    firstId: firstId.investmentProduct,
    prefix: "kp",
    names: [
      example.investmentProduct.name,
      "天维安享家族信托一期",
      "长三角基础设施收益权集合资金信托计划（第十二期优先级A类份额）",
      "稳盈季季鑫",
    ],
    count: 48,
  },
  {
    family: INVEST_SERVICE,
    categoryId: securities,
    firstId: firstId.investmentProduct + 100,
    prefix: "kp",
    names: ["启明量化对冲一号", "云帆价值成长", "启明量化对冲"],
    count: 12,
  },
  {
    family: TRANSACTION_SERVICE,
    categoryId: affairs,
    firstId: firstId.affairsProduct,
    prefix: "lm",
    names: [
      example.affairsProduct.name,
      "子女留学规划与院校申请",
      "高端体检（家庭套餐）",
      "遗嘱订立与保管",
      "香港优才计划申请",
      "企业股权架构与税务筹划咨询（含家族成员持股安排）",
      "海外名校夏令营",
      "三甲医院专家绿色通道",
      "家庭定制旅行线路",
    ],
    count: 9,
  },
  {
    family: INS_SERVICE,
    categoryId: insurance,
    firstId: firstId.insuranceProduct,
    prefix: "ins",
    names: [example.insuranceProduct.productName, "臻爱传家终身寿险（分红型）", "百万医疗险", "少儿教育年金", ...insuranceNames],
    count: 24,
  },
  {
    family: INVEST_SERVICE_NEW,
    categoryId: layout,
    firstId: firstId.layoutProduct,
    prefix: "np",
    names: [example.layoutProduct.name, "远见多策略母基金", "启航混合策略"],
    count: 14,
  },
];

/** The states of the second to fourth product of each group. All others are on sale. */
const rareStates: Record<number, ProductState> = { 1: "sold out", 2: "withdrawn", 3: "hidden" };

export function seedProducts(): Product[] {
  const random = seededRandom("products");
  return lines.flatMap((line) => Array.from({ length: line.count }, (_, index) => product(line, index, random)));
}

function product(line: Line, index: number, random: Random): Product {
  const id = line.firstId + index;
  const own = line.names.length < line.count ? line.names.slice(0, -1) : line.names;
  const invested = line.family === INVEST_SERVICE || line.family === INVEST_SERVICE_NEW;
  return {
    id,
    outId: `${line.prefix}${id}`,
    ...(line.family === INVEST_SERVICE_NEW ? { no: `NP${id}` } : {}),
    family: line.family,
    categoryId: line.categoryId,
    name: own[index] ?? `${line.names.at(-1)} ${index + 1} 号`,
    state: rareStates[index] ?? "on sale",
    price: invested ? random.pick([10, 50, 100, 300]) : random.int(1, 12),
    ...(invested ? { annualReturn: random.int(38, 92) / 10, term: random.pick([3, 6, 12, 24, 36]) } : {}),
    riskValue: random.pick([1, 2, 4, 8]),
    quota: random.int(60, 120) * 100,
  };
}
