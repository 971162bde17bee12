import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { Platform } from "../platform/Platform";
import { type Customer, withIdentity } from "../seed/customers";
import { personName } from "../seed/names";
import { remindAdviser } from "./remindAdviser";

const BIRTHDAY = new Date(1980, 5, 18).getTime();

/** Marks a customer as verified and evaluated, and notifies the adviser. Fills in a missing name, birthday and gender. */
export function verifyCustomer(platform: Platform, customer: Customer, riskValue?: number): void {
  const { id, adviserId, name } = customer;
  const card = readIdentityNumber(customer.documentNo);
  const known = {
    ...customer,
    name: name || personName(id),
    birthday: customer.birthday ?? card?.birthday ?? BIRTHDAY,
    gender: customer.gender ?? card?.gender,
  };
  const evaluated = { riskValue: riskValue ?? (customer.riskValue || enumType.customerRiskLevel.balanced) };
  Object.assign(customer, withIdentity({ ...known, ...evaluated, authStatus: enumType.customerAuthStatus.VERIFIED }));
  remindAdviser(platform, {
    adviserId,
    remindType: enumType.MessageType.INVITE_CUSTOMER,
    memo: `${customer.name}已完成实名认证和风险测评`,
    time: Date.now(),
    params: { id },
  });
}

/** Reads the birthday and gender from the number of an identity card. The serial number in it is even for women. */
function readIdentityNumber(documentNo = "") {
  const [, birthday, serial] = /^\d{6}(\d{8})(\d{3})[\dX]$/i.exec(documentNo) ?? [];
  return birthday ? { birthday: dayjs(birthday).valueOf(), gender: Number(serial) % 2 === 0 ? 1 : 0 } : undefined;
}
