import { fireEvent } from "@testing-library/react";
import { expect, it } from "vitest";
import { invalidate } from "@/net/liveData";
import { example } from "@sandbox/seed/examples";
import { isListed } from "@sandbox/selectors/products";
import {
  countSent,
  expectSameWhenReopened,
  fill,
  goOffline,
  goOnline,
  holdReplies,
  loseNextReply,
  messageText,
  openScreen,
  passTime,
  press,
  refuseNextRequest,
  sandboxState,
  scrollToEnd,
  visibleText,
} from "./app";
import { settle } from "./settle";

const remaining = () => Number(/剩余可预约 (\d+)/.exec(visibleText())![1]);

async function fillReservation(): Promise<void> {
  const { name } = sandboxState().customers.find(({ id }) => id === example.boldCustomer.id)!;
  await press(/^姓名/);
  await press(new RegExp(name!));
  await fill("预约额度", "100");
  await press(/^预购日期/);
}

async function submit(): Promise<void> {
  await press("提交预约");
  await press("确定");
}

it("shows the remaining amount after a reservation whose reply was lost", async () => {
  await openScreen("service.detail");
  await press("立即预约");
  const before = remaining();
  await fillReservation();
  loseNextReply("addReservation");
  loseNextReply("getQuota");
  await submit();
  expect(messageText()).toContain("请先查看再重试");
  await goOnline();
  expect(remaining()).toBe(before - 100);
  expect(countSent("addReservation")).toBe(1);
  await press("返回");
  await expectSameWhenReopened();
});

it.each([
  { screen: "service.detail", button: "立即预约", id: 20001, limit: "getQuota" },
  { screen: "service.v2.detail", button: "帮客户预约", id: 50001, limit: "getAppProductDetailTogether" },
] as const)("checks the amount against the current remaining amount: $screen", async ({ screen, button, id: productId, limit }) => {
  await openScreen(screen);
  await press(button);
  await fillReservation();
  await fill("预约额度", "200");
  sandboxState().products.find(({ id }) => id === productId)!.quota -= remaining() - 150;
  const deliver = holdReplies(limit);
  await submit();
  expect(messageText()).toContain("不可大于剩余可预约金额");
  await press("提交预约");
  await deliver();
  expect(visibleText()).toContain("预约额度不可大于剩余可预约金额");
  await press("确定");
  expect(remaining()).toBe(150);
  expect(countSent("addReservation")).toBe(1);
});

it("shows the new amounts of a product after a reservation, even if their reload fails at first", async () => {
  await openScreen("service.v2.detail");
  await press("基本信息");
  const before = visibleText();
  await press("帮客户预约");
  await fillReservation();
  loseNextReply("getAppProductDetailTogether");
  loseNextReply("getServiceModule");
  await submit();
  expect(messageText()).toBe("预约成功");
  await press("返回");
  await goOnline();
  expect(visibleText()).not.toBe(before);
  await expectSameWhenReopened();
});

it.each(["service.detail@fund", "service.v2.detail"] as const)("loads the missing parts of %s once the network is back", async (name) => {
  const optional = ["getHistoryNetValue", "getNetValue", "getRepayType", "getLayoutConfig", "getLayoutUi", "getAppProductDetail"] as const;
  for (const call of optional) loseNextReply(call);
  await openScreen(name);
  for (const _ of optional) await goOnline();
  await expectSameWhenReopened();
});

it("keeps both of two quick changes of the poster, although the first reply was lost", async () => {
  await openScreen("service.v2.poster");
  await press("设置");
  loseNextReply("passportUpdatePosterSet");
  const deliver = holdReplies("getMyInfo");
  await press("个人信息");
  expect(messageText()).toContain("请先查看再重试");
  await press("产品详情码");
  await deliver();
  expect(sandboxState().advisers.find(({ id }) => id === example.adviser.id)).toMatchObject({ posterSet: 3 });
  await expectSameWhenReopened();
});

it("draws the poster with the saved options before they are loaded again", async () => {
  await openScreen("service.v2.poster");
  await press("设置");
  holdReplies("getMyInfo");
  await press("个人信息");
  await press("返回");
  expect(visibleText()).toContain(example.adviser.mobile);
});

it("shows that the card is hidden although the reply was lost", async () => {
  await openScreen("service.wealth.detail");
  loseNextReply("postOwnerConfig");
  loseNextReply("getOwnerConfig");
  await press("隐藏模块");
  expect(messageText()).toContain("请先查看再重试");
  await goOnline();
  expect(visibleText()).toContain("分享后不展示该模块");
  await expectSameWhenReopened();
});

it("says that a reservation has succeeded, although the list that opens can't mark it as read", async () => {
  await openScreen("service.detail");
  await press("立即预约");
  await fillReservation();
  loseNextReply("readNewReservations");
  await submit();
  expect(messageText()).toBe("预约成功");
});

it("saves both of two quick changes of the poster's options, although the adviser leaves", async () => {
  await openScreen("service.v2.poster");
  await press("设置");
  const deliveries = [holdReplies("passportUpdatePosterSet"), holdReplies("getMyInfo")];
  await press("个人信息");
  await press("产品详情码");
  await press("返回");
  for (const deliver of deliveries) await deliver();
  expect(sandboxState().advisers.find(({ id }) => id === example.adviser.id)).toMatchObject({ posterSet: 3 });
});

it("says that a reservation has succeeded, although the adviser has left the form", async () => {
  await openScreen("service.detail");
  await press("立即预约");
  await fillReservation();
  const deliver = holdReplies("addReservation");
  await submit();
  await press("返回");
  await deliver();
  expect(messageText()).toBe("预约成功");
  expect(visibleText()).toContain("立即预约");
});

it("shows no error about the product over the reservation form", async () => {
  const deliver = holdReplies("getServiceModule");
  await openScreen("service.v2.detail");
  await press("帮客户预约");
  await goOffline();
  await deliver();
  expect(messageText()).toBe("");
});

it("doesn't load a withdrawn product again automatically", async () => {
  await openScreen("service.detail");
  refuseNextRequest("getProductPage", "产品已下架");
  await press("立即预约");
  expect(visibleText()).toContain("产品已下架");
  const sent = countSent("getProductPage");
  await passTime(60_000);
  expect(countSent("getProductPage")).toBe(sent);
});

it("lists all services that a search has found, even if there are several pages", async () => {
  const products = sandboxState().products.filter(isListed).slice(0, 45);
  const lastName = products.at(-1)!.name;
  for (const product of products) product.name = `惠选${product.name}`;
  await openScreen("common.search");
  await fill("请输入搜索内容", "惠选");
  fireEvent.keyDown(document.activeElement!, { key: "Enter" });
  await settle();
  await press("查看全部 45 条结果");
  for (const _page of [2, 3]) await scrollToEnd();
  expect(visibleText()).toContain(lastName);
});

it("keeps the categories of the product picker open when they reload", async () => {
  await openScreen("leads.addAllProduct");
  await press("证券私募");
  const shown = visibleText();
  invalidate("getProductCategoryList");
  await settle();
  expect(visibleText()).toBe(shown);
});
