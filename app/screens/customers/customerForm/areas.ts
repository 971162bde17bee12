import { areaJson } from "@/common";
import type { CustomerForm } from "@/net/records/Customer";

/** The wheels' entries: provinces, and the cities of each. */
export const areaOptions = areaJson.map(({ name, code, citys }) => ({
  label: name,
  value: code,
  children: citys.map((city) => ({ label: city.name, value: city.code })),
}));

/** The fields of a customer's area. Wheels that nobody has turned stand on their first entries. */
export function areaFields([provinceCode, cityCode]: readonly unknown[]): CustomerForm {
  const province = areaJson.find(({ code }) => code === provinceCode) ?? areaJson[0]!;
  const city = province.citys.find(({ code }) => code === cityCode) ?? province.citys[0]!;
  return { province: province.code, city: city.code, areaStr: `${province.name} ${city.name}` };
}
