import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import { example } from "@sandbox/seed/examples";
import {
  countSent,
  expectSameWhenReopened,
  fill,
  goOnline,
  holdReplies,
  loseNextReply,
  messageText,
  openScreen,
  passTime,
  press,
  sandboxState,
  visibleText,
} from "./app";

const { PROCESSING, SIGNED } = enumType.invest.statusEnum;
const { no: investment } = example.newReservation;
const { no: order } = example.newAffairsOrder;

const reservation = (no: string) => sandboxState().reservations.find((one) => one.no === no)!;

async function pressOn(no: string, name: string): Promise<void> {
  await press(name, { near: no });
}

async function reject(no: string): Promise<void> {
  await pressOn(no, "拒绝");
  await fill("请填写拒绝原因", "客户改主意了");
  await press("拒绝");
  await press("确定");
}

it("rejects one reservation after the other before the list has loaded again", async () => {
  await openScreen("studio.appoint");
  const deliver = holdReplies("getMyReservation");
  for (const no of [investment, order]) {
    await reject(no);
    expect(messageText()).toBe("拒绝成功");
    expect(visibleText()).not.toContain(no);
  }
  await deliver();
  await expectSameWhenReopened();
});

it("deletes the reservations that the questions name, even while the list is loading", async () => {
  await openScreen("studio.appoint@refused");
  const listed = visibleText().match(/YY\d+/g)!;
  const deliver = holdReplies("getMyReservation");
  for (const no of listed) {
    await press("删除");
    expect(visibleText()).toMatch(new RegExp(`^确认删除该预约单吗\\?\n.+ ${no}$`, "m"));
    await press("确定");
  }
  expect(visibleText()).toContain("暂无数据");
  expect(listed.filter((no) => !reservation(no).deleted)).toEqual([]);
  await deliver();
  await expectSameWhenReopened();
});

it("shows a reservation as accepted before the list has loaded again", async () => {
  await openScreen("studio.appoint");
  const acceptable = () => visibleText().match(/^受理$/gm)!.length;
  const before = acceptable();
  const deliver = holdReplies("getMyReservation");
  for (const no of [investment, order]) {
    await pressOn(no, "受理");
    await press("确定");
  }
  expect(acceptable()).toBe(before - 2);
  const shown = visibleText();
  await deliver();
  expect(visibleText()).toBe(shown);
});

it("shows a reservation as accepted after a lost reply, even if the reload fails at first", async () => {
  await openScreen("studio.appoint");
  loseNextReply("acceptBespeak");
  loseNextReply("getMyReservation");
  await pressOn(investment, "受理");
  await press("确定");
  expect(messageText()).toContain("请先查看再重试");
  await goOnline();
  expect(messageText()).toContain("请先查看再重试");
  await expectSameWhenReopened();
  expect(countSent("acceptBespeak")).toBe(1);
});

it("reloads the list if a reservation has been accepted elsewhere", async () => {
  await openScreen("studio.appoint");
  reservation(investment).status = PROCESSING;
  await pressOn(investment, "受理");
  await press("确定");
  expect(messageText()).toContain("不能受理");
  await expectSameWhenReopened();
});

it("fills the form with the current data of the reservation", async () => {
  await openScreen("studio.appoint");
  Object.assign(reservation(investment), { reservationAmount: 150, memo: "月底前打款" });
  await pressOn(investment, "修改");
  expect(visibleText().split("\n")).toEqual(expect.arrayContaining(["150", "月底前打款"]));
});

it("reloads the list if an insurance has been signed while its files were being changed", async () => {
  const { no } = example.underwrittenInsurance;
  await openScreen("studio.appoint");
  await pressOn(no, "上传资料");
  reservation(no).status = SIGNED;
  await press("保存");
  expect(messageText()).toContain("不能上传资料");
  await press("返回");
  await expectSameWhenReopened();
});

it("fills the form with the current remark, and doesn't open it if the order's status has changed", async () => {
  await openScreen("studio.appoint");
  reservation(order).memo = "带孩子";
  await pressOn(order, "修改");
  expect(visibleText()).toContain("带孩子");
  await fill("备注", "带两个孩子");
  await press("保存&受理预约");
  loseNextReply("getMyReservation");
  await press("确定");
  expect(messageText()).toBe("修改成功");
  await passTime(3000);
  expect(reservation(order)).toMatchObject({ memo: "带两个孩子", status: PROCESSING });

  reservation(investment).status = PROCESSING;
  await pressOn(investment, "修改");
  expect(messageText()).toBe("该预约单的状态已变化，请查看后再操作");
  await expectSameWhenReopened();
});

it("no longer shows deleted files although the reply was lost", async () => {
  await openScreen("studio.appoint.attachment");
  expect(visibleText()).toContain("签字页与证件");
  loseNextReply("deleteReserveAttachment");
  for (const name of ["更多操作", "删除附件", "确定"]) await press(name);
  expect(messageText()).toContain("请先查看再重试");
  expect(visibleText()).not.toContain("签字页与证件");
  await expectSameWhenReopened();
});
