/*
 * Runs the app against a sandbox in the same process, and disturbs the connection while sign-ups
 * and article settings change. Replies are held back, lost or refused, and the sandbox's records
 * are changed behind the app's back. Such a disturbance has to be set up before the step that
 * sends the request. The tests then compare the screen, the message and the stored records, some
 * of them again after reopening.
 */
import { expect, it } from "vitest";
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
  refuseNextRequest,
  sandboxState,
  visibleText,
} from "./app";
import { interceptRequests } from "./connection";

const TOAST_MS = 3000;

/**
 * Returns the sandbox's own record, looked up anew at each call, so a test can also change it.
 */
const pendingSignUp = () => sandboxState().signUps.find(({ id }) => id === example.pendingSignUp.id)!;

async function save(): Promise<void> {
  await press("保存");
  // Lets the time of the message pass, so that the next step begins after it.
  await passTime(TOAST_MS);
}

it("keeps both of two quick edits of a sign-up", async () => {
  await openScreen("discovery.activity.enrollment.info");
  await press("编辑");
  await fill("姓名", "袁太太");
  const deliver = holdReplies("activitySignUpInfo");
  await save();
  await press("编辑");
  // The reply belongs to the first save but arrives during the second edit. It must not cost
  // either change: the record needs both the new name and the number 3.
  await deliver();
  await fill("参会人数", "3");
  await save();
  expect(pendingSignUp()).toMatchObject({ name: "袁太太", number: 3 });
  await expectSameWhenReopened();
});

it("no longer offers 编辑 after a sign-up has been approved elsewhere", async () => {
  await openScreen("discovery.activity.enrollment.info");
  await press("编辑");
  await fill("姓名", "袁太太");
  // Changes the record directly, so the app still believes that the sign-up can be edited.
  pendingSignUp().status = "PASSED";
  await press("保存");
  expect(messageText()).toBe("报名已审核，不能修改");
  expect(visibleText()).toContain("袁太太");
  await press("返回");
  expect(visibleText()).not.toContain("编辑");
  await expectSameWhenReopened();
});

it("lists a customer although the reply to the sign-up was lost", async () => {
  await openScreen("discovery.activity.detail");
  await press("立即报名");
  await press(/^客户/);
  await press(/李静/);
  loseNextReply("activityApply");
  await press("报名");
  expect(messageText()).toContain("请先查看再重试");
  await press("返回");
  await press("查看报名");
  expect(visibleText()).toContain("李静");
  // The sign-up arrived although its reply was lost, so sending it again by itself would risk a
  // second one.
  expect(countSent("activityApply")).toBe(1);
});

it("shows whether the adviser's card on an article is hidden, even after a lost reply", async () => {
  await openScreen("discovery.content.detail");
  loseNextReply("postOwnerConfig");
  // The reply to the loading is lost as well, so the app can't learn the new state until it is
  // online again.
  loseNextReply("getOwnerConfig");
  await press("隐藏模块");
  expect(messageText()).toContain("请先查看再重试");
  await goOnline();
  expect(visibleText()).toContain("显示模块");
  await expectSameWhenReopened();
  const deliver = holdReplies("getOwnerConfig");
  await press("显示模块");
  // Checked while the reply about the setting is still held, so the label must not wait for it.
  expect(visibleText()).toContain("隐藏模块");
  await deliver();
});

it("shows an article even if the setting of its card can't be loaded", async () => {
  refuseNextRequest("getOwnerConfig", "服务繁忙");
  await openScreen("discovery.content.detail");
  expect(messageText()).toBe("服务繁忙");
  expect(visibleText()).toContain("隐藏模块");
});

it("shows the sign-ups even if the reply about sign-ups of external advisers is empty", async () => {
  await openScreen("discovery.activity.apply@own");
  const shown = visibleText();
  // Answers just the requests that include this name, with a successful but empty value. The
  // screen must look as it did with the normal reply.
  interceptRequests(({ names }) =>
    names.includes("outsideadvisorIsExist") ? Promise.resolve(Response.json({ code: 0, value: null })) : undefined,
  );
  await openScreen("discovery.activity.apply@own");
  expect(visibleText()).toBe(shown);
});

it("shows no error about the count of views over the sign-up form", async () => {
  // The reply is both held and lost, so the failure comes up when the form is already open.
  const deliver = holdReplies("activityViewAdd");
  loseNextReply("activityViewAdd");
  await openScreen("discovery.activity.detail");
  await press("立即报名");
  await deliver();
  expect(messageText()).toBe("");
});

it("locks the form after a successful sign-up, and closes it", async () => {
  await openScreen("discovery.activity.detail");
  await press("立即报名");
  await press(/^客户/);
  await press(/李静/);
  await press("报名");
  expect(messageText()).toBe("报名成功");
  // Looks in the layer that isn't inert, which is the form on top. It stays busy while the message
  // shows, so it can't be sent twice.
  expect(document.querySelector("#frame > .layer:not([inert]) [aria-busy=true]")).not.toBeNull();
  await passTime(TOAST_MS);
  expect(visibleText()).toContain("查看报名");
});

it("keeps an activity open if it is withdrawn while the adviser signs a customer up", async () => {
  await openScreen("discovery.activity.detail");
  const shown = visibleText();
  await press("立即报名");
  await press(/^客户/);
  await press(/李静/);
  // Withdraws all activities while the form is open. The page beneath was loaded earlier and must
  // stay unchanged after the refusal.
  for (const activity of sandboxState().activities) activity.isWithdrawn = true;
  refuseNextRequest("activityApply", "活动已下架");
  await press("报名");
  expect(messageText()).toBe("活动已下架");
  await press("返回");
  expect(visibleText()).toBe(shown);
});
