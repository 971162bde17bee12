import { kindByName, type KindsByName } from "./kindByName";

/** The common data of all products of one kind of insurance. */
export interface InsuranceKind {
  /** Possible lowest premiums for a year, in yuan. */
  premiums: readonly number[];
  /** The adviser's fee in percent of the first year's premium, if the customer pays for as many years as possible. */
  feeRate: number;
  /** Selling points. Each product has one of them. */
  lights: readonly string[];
  /** The highest age at which somebody can be insured. */
  maxAge: number;
  period: string;
  payment: string;
  covers: readonly (readonly [name: string, benefit: string])[];
}

const kinds: KindsByName<InsuranceKind> = [
  [
    /重疾/,
    {
      premiums: [5_800, 8_600, 12_000, 18_000],
      feeRate: 30,
      lights: ["120 种重疾多次赔付，轻症豁免后续保费", "重疾、中症和轻症分级给付，含就医绿色通道"],
      maxAge: 60,
      period: "终身",
      payment: "10 年交、20 年交、30 年交",
      covers: [
        ["重大疾病", "按基本保险金额给付，最多三次"],
        ["中症与轻症", "按基本保险金额的 60% 与 30% 给付"],
        ["保费豁免", "确诊轻症或中症后，免交以后各期保费"],
      ],
    },
  ],
  [
    /[中高]端医疗/,
    {
      premiums: [8_000],
      feeRate: 20,
      lights: ["覆盖全球优质医院，住院费用直接结算", "年度保额最高 800 万，含特需与国际部"],
      maxAge: 65,
      period: "1 年，可续保至 99 周岁",
      payment: "年交",
      covers: [
        ["住院医疗", "床位、手术、药品等费用按约定比例报销"],
        ["特定门诊", "门诊手术、透析与放化疗不设单项限额"],
        ["就医服务", "专家预约、第二诊疗意见与全程陪诊"],
      ],
    },
  ],
  [
    /医疗/,
    {
      premiums: [368],
      feeRate: 25,
      lights: ["年度保额最高 400 万，住院费用在免赔额以上按 100% 报销"],
      maxAge: 60,
      period: "1 年，保证续保 20 年",
      payment: "年交",
      covers: [
        ["住院医疗", "社保报销后、免赔额以上的费用按约定比例报销"],
        ["特定门诊", "门诊手术、透析与放化疗，与住院医疗共用保额"],
        ["院外特药", "目录内的抗癌药品凭处方报销"],
      ],
    },
  ],
  [
    /教育|少儿/,
    {
      premiums: [10_000, 20_000, 30_000],
      feeRate: 12,
      lights: ["高中到大学按年领取，学费早有着落", "投保人豁免保费，孩子的计划不会中断"],
      maxAge: 12,
      period: "至被保险人 25 周岁",
      payment: "3 年交、5 年交、10 年交",
      covers: [
        ["教育金", "15 至 21 周岁每年给付，大学期间加倍"],
        ["成长祝福金", "25 周岁一次给付基本保险金额"],
        ["投保人豁免", "投保人身故或全残后，免交以后各期保费"],
      ],
    },
  ],
  [
    /年金/,
    {
      premiums: [50_000, 100_000, 200_000],
      feeRate: 12,
      lights: ["60 岁起按月领取，活多久领多久", "第五年起每年领取，可对接养老社区入住资格", "领取时间与方式灵活，为退休生活添一份收入"],
      maxAge: 65,
      period: "终身",
      payment: "趸交、3 年交、5 年交、10 年交",
      covers: [
        ["养老年金", "自约定年龄起按年或按月给付，直至终身"],
        ["保证领取", "保证领取 20 年，未领部分由受益人继续领取"],
        ["身故保险金", "开始领取前身故，给付已交保费与现金价值中的较大者"],
      ],
    },
  ],
  [
    /寿险/,
    {
      premiums: [50_000, 100_000, 300_000],
      feeRate: 18,
      lights: ["保额逐年递增，财富定向传给指定的人", "身故保障伴随一生，可与保险金信托搭配", "支持减保取现，兼顾传承与急用"],
      maxAge: 70,
      period: "终身",
      payment: "趸交、3 年交、5 年交、10 年交",
      covers: [
        ["身故或全残保险金", "按约定给付有效保险金额或现金价值中的较大者"],
        ["指定受益人", "受益人与份额由投保人指定，可以变更"],
        ["保单贷款", "最高可贷现金价值的 80%"],
      ],
    },
  ],
  [
    /两全/,
    {
      premiums: [10_000, 20_000, 50_000],
      feeRate: 10,
      lights: ["生存有返还，身故有保障，一单两用", "满期领回一笔钱，期间身故也有保障"],
      maxAge: 60,
      period: "20 年或 30 年",
      payment: "趸交、5 年交、10 年交",
      covers: [
        ["满期金", "保险期满仍生存，给付基本保险金额"],
        ["身故保险金", "给付已交保费与现金价值中的较大者"],
      ],
    },
  ],
];

export const insuranceKindOf = (name: string): InsuranceKind => kindByName(kinds, name);

export const insuredAgesOf = (name: string): string => `出生满 28 天至 ${insuranceKindOf(name).maxAge} 周岁`;

/** Returns the terms of a contract, except for its benefits. */
export function insuranceTermsOf(name: string): (readonly [label: string, value: string])[] {
  const { period, payment } = insuranceKindOf(name);
  return [
    ["投保年龄", insuredAgesOf(name)],
    ["保险期间", period],
    ["缴费方式", payment],
    ["犹豫期", "15 天"],
    ["承保公司", "云桥人寿保险有限公司"],
  ];
}
