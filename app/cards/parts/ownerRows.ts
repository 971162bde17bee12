/*
 * Builds the two rows that show a customer's name and phone number, with a dash for an empty
 * value.
 */
import { theme } from "@/common/theme";
import type { SettingProps } from "@/components/Setting/SettingProps";

interface Owner {
  name?: string;
  mobile?: string;
}

/** Returns the rows with the customer of a contract. */
export function ownerRows({ name, mobile }: Owner, onCall?: (mobile: string) => void): SettingProps[] {
  // Without a number or a handler, the row gets neither colour nor press action.
  const callProps = mobile && onCall ? { valueStyle: { color: theme.color.primary }, onRightPress: () => onCall(mobile) } : {};
  return [{ item: { name: "客户姓名", value: name || "-" } }, { item: { name: "联系方式", value: mobile || "-" }, ...callProps }];
}
