import { convertDate } from "@/common/displayText";
import type { Customer } from "@/net/records/Customer";

/** By name: the record's own text or number, or how it is put into words. */
const fields: Readonly<Record<string, keyof Customer | ((customer: Customer) => string | undefined)>> = {
  姓名: "name",
  手机号码: "mobile",
  客户来源: "sourceStr",
  注册来源: "registerSourceStr",
  分享注册来源: "shareRegisterSourceStr",
  注册来源标题: "shareRegisterSourceTitle",
  所在地区: "areaStr",
  性别: "genderStr",
  证件类型: ({ documentNoTypeStr }) => documentNoTypeStr || "身份证",
  证件号码: "documentNo",
  邮箱: "email",
  客户地址: "address",
  可联系时间: "contactTimeStr",
  年龄: "age",
  出生日期: ({ birthday }) => convertDate(birthday, "yyyymmdd"),
  生日提醒: "birthdayRemindDate",
  职业: "profession",
  可投资金额: ({ investAmount }) => (Number(investAmount) ? `${investAmount}万元` : undefined),
  客户意向: "intentionStr",
  投资偏好: "investmentPreferenceStr",
  兴趣爱好: "hobby",
  备注: "appMemo",
};

/** All that the adviser knows of the person, in the order of the page. */
export function detailRows(customer: Customer): { name: string; text: string }[] {
  return Object.entries(fields).map(([name, field]) => {
    const value = typeof field === "string" ? customer[field] : field(customer);
    return { name, text: String(value || "暂无") };
  });
}
