import { PersonHead } from "@/cards/PersonHead/PersonHead";
import { convertDate } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import type { Customer } from "@/net/records/Customer";

export function CustomerHead({ customer }: { customer: Customer }) {
  const { name, authStatus, lastCommunicationTime, registerSourceStr, registerTime } = customer;
  return (
    <PersonHead
      name={name || "未实名"}
      status={authStatus === enumType.customerAuthStatus.VERIFIED ? "已实名" : "未实名"}
      columns={3}
      facts={{
        最近沟通: convertDate(lastCommunicationTime, "yyyymmddhhmm"),
        注册来源: registerSourceStr || "未注册",
        注册时间: convertDate(registerTime, "yyyymmdd"),
      }}
    />
  );
}
