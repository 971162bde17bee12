import { enumType, image } from "@/common";

const { Business, Simple, Selfdom, Minimalism, NoLogoBusiness } = enumType.MarketingPageCardStyle;
const { businessCard, simpleCard, selfdomCard, minimalism, noLogoBusinessCard } = image.discovery.marketingPage;

export interface StyleOption {
  code: number;
  name: string;
  picture: string;
}

const options: readonly StyleOption[] = [
  { code: Business, name: "商务风格", picture: businessCard },
  { code: Simple, name: "简约风格", picture: simpleCard },
  { code: Selfdom, name: "个性风格", picture: selfdomCard },
  { code: Minimalism, name: "极简风格", picture: minimalism },
  { code: NoLogoBusiness, name: "无logo商务风格", picture: noLogoBusinessCard },
];

/** Returns the styles in the enterprise's list, such as "0,2,4", always in the same order. */
export function offeredStyles(list: unknown): StyleOption[] {
  const codes = String(list ?? "").split(",");
  return options.filter(({ code }) => codes.includes(String(code)));
}
