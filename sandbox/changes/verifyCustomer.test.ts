// @vitest-environment node
import { expect, it } from "vitest";
import type { CustomerList } from "@/net/records/Customer";
import { cooperation } from "../answers/cooperation";
import { customers } from "../answers/customers/customers";
import { reservations } from "../answers/reservations/reservations";
import { controls } from "../controls";
import { dayOf } from "../dates";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { messagesOf } from "../selectors/agenda";
import { feesOf } from "../selectors/fees";
import { monthResult } from "../selectors/performance";

it("lets an adviser reserve for a customer who was added in the app and verified, up to the contract and its fee", () => {
  const request = requestBy(example.independentAdviser.id);
  const { platform, state, adviser, origins } = request;
  const control = (name: string, sent: object) => controls[`POST /sandbox/${name}`]!(platform, { ...sent }, origins);
  const mobile = "13911112222";
  const customerId = customers.addConsumerRequest!({ mobile, documentNo: "310101198503122466" }, request) as number;
  const reserve = () =>
    reservations.addReservation!({ productId: 20201, customerId, reservationAmount: 50, reservationDate: dayOf(Date.now()) }, request);
  const broughtToPartner = () =>
    cooperation.getMyIfaDetail!({ value: adviser.id }, requestBy(example.adviser.id, platform)) as { totalSignAmount: number };
  const before = { month: monthResult(state, [adviser]).signAmount, partner: broughtToPartner().totalSignAmount };
  expect(reserve).toThrow("还未实名认证");

  expect(() => control("verify", { mobile: "1" })).toThrow("No adviser");
  expect(() => control("verify", { mobile, riskValue: 3 })).toThrow("riskValue");
  control("verify", { mobile });
  const { list = [] } = customers.getAllCustomer!({ keyWord: mobile }, request) as CustomerList;
  expect(list).toMatchObject([{ id: customerId, authStatus: 2, riskName: "平衡型", name: expect.stringMatching(/./) }]);
  expect(state.customers.find(({ id }) => id === customerId)).toMatchObject({ gender: 1, birthday: new Date(1985, 2, 12).getTime() });
  expect(messagesOf(state, adviser.id)[0]).toMatchObject({ memo: `${list[0]!.name}已完成实名认证和风险测评`, params: { id: customerId } });

  reserve();
  control("sign", { no: state.reservations.at(-1)!.no });
  expect(monthResult(state, [adviser]).signAmount).toBeCloseTo(before.month + 50);
  expect(broughtToPartner().totalSignAmount).toBe(before.partner + 50);
  expect(feesOf(state, { customerId })).toHaveLength(1);
});
