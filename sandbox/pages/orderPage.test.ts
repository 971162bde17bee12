// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { orderPage } from "./orderPage";

const { platform, session } = requestBy();
const open = (reservationId: number, names: object = {}) =>
  orderPage(new URLSearchParams({ reservationId: String(reservationId), tokens: session!.token, ...names }), platform);

it("asks again for a name that was left blank, and keeps the other one as typed", () => {
  const { id } = example.acceptedInsurance;
  const form = open(id, { ownerName: " ", insuredName: '"><b>小宝' });
  expect(form).toMatch(/name="insuredName" value="&#34;&#62;&#60;b&#62;小宝"/);
  expect(form.split('name="ownerName"')).toHaveLength(2);
  expect(open(id, { ownerName: "冯一舟", insuredName: "<b>小宝" })).toContain("被保人 &#60;b&#62;小宝");
});

it("refuses to order an insurance before its reservation was accepted", () => {
  const names = { ownerName: "王建国", insuredName: "王建国" };
  expect(open(680008, names)).toContain("“待受理”，不能投保");
});
