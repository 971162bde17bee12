import { firstId } from "./examples";

export interface Enterprise {
  id: number;
  /** The six characters that advisers enter to choose the enterprise. */
  shortCode: string;
  code: string;
  shortBy: string;
  fullName: string;
  parentCompany?: string;
  address: string;
  phone: string;
  /** HTML. */
  introduction: string;
}

/** In the Plexa edition, advisers can choose either enterprise. Both have the same advisers, customers and products. */
export function seedEnterprises(): Enterprise[] {
  return [
    {
      id: firstId.enterprise,
      shortCode: "TAVIX1",
      code: "tavix-wealth",
      shortBy: "天维财富",
      fullName: "天维财富管理有限公司",
      parentCompany: "天维控股集团",
      address: "上海市浦东新区世纪大道 88 号 31 楼",
      phone: "021-50000088",
      introduction:
        "<p>天维财富成立于 <b>2011</b> 年，为家庭与企业提供一站式的财富管理服务。</p>" +
        "<ul><li>上海、杭州设有分公司</li><li>每个家庭都有专属顾问</li></ul>",
    },
    {
      id: firstId.enterprise + 1,
      shortCode: "TAVIX2",
      code: "tavix-family",
      shortBy: "天维家族办公室",
      fullName: "天维家族办公室（杭州）有限公司",
      address: "杭州市上城区钱江路 1366 号",
      phone: "0571-80000066",
      introduction: "<p>天维家族办公室专注于家族传承与慈善信托。</p>",
    },
  ];
}
