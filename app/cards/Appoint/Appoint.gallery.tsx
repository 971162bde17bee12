/*
 * Sample renderings of the reservation card at different stages: waiting to be accepted, signed
 * overseas, an insurance in progress, and a rejected affairs service. The records build on each
 * other by spreading, so a change to a base record reaches the examples derived from it.
 */
import { enumType } from "@/common/enumType";
import { Appoint } from "./Appoint";

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
const inset = { padding: 12 };
const customer = { customerInfo: { id: 1, name: "王建国", mobile: "13800201001" }, createTime: "2026-03-05 10:20:30" };
/**
 * Carries no status of its own; whoever spreads it adds one.
 */
const wish = {
  ...customer,
  no: "YY600002",
  productInfo: { name: "稳盈季季鑫 5 号" },
  reservationDate: "2026-03-12 00:00:00",
  reservationAmount: 200,
  unit: 2,
};
/**
 * The spread is shallow: this `productInfo` replaces the one of `wish` entirely, while the number
 * and the reservation date are kept. Amount and unit are overridden together, because either is
 * misleading without the other.
 */
const overseas = {
  ...wish,
  productInfo: { name: "环球精选美元债", categoryProperty: enumType.productType.OVERSEAS_INVEST },
  businessStatus: 3,
  businessStatusName: "已签约",
  signDate: "2026-03-15 00:00:00",
  reservationAmount: 50,
  foreignSignAmount: 50,
  signAmount: 3_550_000,
  unit: 3,
  currency: 10,
};
/**
 * The status text and `otherInfo` are added where the record is used.
 */
const insurance = { ...customer, no: "YY600008", category: INSURANCE, productInfo: { name: "康佑一生终身重疾险" }, businessStatus: 1 };

export default {
  待受理: <Appoint data={{ ...wish, businessStatus: 0, businessStatusName: "待受理" }} style={inset} />,
  海外投资: <Appoint data={overseas} style={inset} />,
  保险等待投保: <Appoint data={{ ...insurance, businessStatusName: "受理中", otherInfo: { id: 1 } }} style={inset} />,
  被拒绝的事务: (
    <Appoint
      data={{
        ...customer,
        category: BUSINESS,
        status: -1,
        businessStatus: 2,
        businessStatusName: "预约不成功",
        productInfo: { name: "新加坡家族办公室设立", price: "11万元" },
        rejectReason: "客户改由子女代办，资料齐全以后再重新提交申请",
      }}
      style={inset}
    />
  ),
};
