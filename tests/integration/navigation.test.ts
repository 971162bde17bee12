import { fireEvent } from "@testing-library/react";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import { asyncDetectUri } from "@/links/copiedArticle";
import { ImModule } from "@/native/chat/ImModule";
import { clipboard } from "@/native/clipboard";
import { deviceEvents } from "@/native/deviceEvents";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import { handlePushes } from "@/shell/handlePushes";
import { openPopUp } from "@/shell/openPopUp";
import { gestureType } from "@/storage/gestureLock";
import { userStorage } from "@/storage/userStorage";
import { actions, store } from "@/store";
import { changeAppRoot } from "@/store/slices/app";
import { example } from "@sandbox/seed/examples";
import { fill, holdReplies, messageText, openScreen, press, sandboxState, visibleText } from "./app";
import { settle } from "./settle";

const { IM_MESSAGE, PRODUCT_REMIND } = enumType.pushType;

afterAll(handlePushes({ refreshUser() {}, signOut() {} }));

beforeEach(() => void store.dispatch(changeAppRoot("after-login")));

async function tapNotice(notice: object): Promise<void> {
  deviceEvents.emit("DidOpenMessage", { extra: notice });
  await settle();
}

const tapMessage = () => tapNotice({ noticeType: IM_MESSAGE, nickName: "海阔天空", identifier: "wx900001" });

async function tapPopUp(link: string): Promise<void> {
  openPopUp(link);
  await settle();
}

const talk = "下周三到访";

async function beginForm(): Promise<void> {
  await openScreen("tracking.list");
  await press("添加沟通记录");
  await fill("沟通内容", talk);
}

async function startTabs(...names: string[]): Promise<void> {
  const context = { user: userStorage.context, token: userStorage.context!.token };
  const allTabs = tabModel.tabData(context, store)[0]!.passProps.tabs;
  const shown = names.map((name) => allTabs.find(({ title }) => title === name)!);
  const tabs = tabModel.tabData(context, store, shown);
  store.dispatch(actions.loadTabModalAction(tabs));
  const drawer = { ...screenToOpen(screenName.DRAWER_LEFT, { store }), width: "80%", overlayColor: "" };
  navigation.startTabs({ tabs: tabs.map(({ screen, passProps }) => ({ screen, props: passProps })), drawer });
  await settle();
}

it("returns from a chat to the form behind it, even after further screens of the chat", async () => {
  await beginForm();
  await tapMessage();
  expect(visibleText()).toMatch(/^海阔天空/);
  await press("返回");
  expect(visibleText()).toContain(talk);

  await tapMessage();
  await press("更多");
  await press("邀请群聊");
  await press("顾晓春");
  await press("完成");
  await press("聊天设置");
  await press("退出群聊");
  await press("确定");
  expect(visibleText()).toContain(talk);
});

async function reserve(): Promise<void> {
  const { name } = sandboxState().customers.find(({ id }) => id === example.boldCustomer.id)!;
  await press("立即预约");
  await press(/^姓名/);
  await press(new RegExp(name!));
  await fill("预约额度", "100");
  await press(/^预购日期/);
  await press("提交预约");
  await press("确定");
}

it("returns from a reservation to the plan that the product was opened from", async () => {
  await openScreen("strategy.detail");
  await press("编辑方案");
  await fill("资产配置方案介绍", "一年看一次");
  await press(/稳盈/);
  await reserve();
  expect(visibleText()).toMatch(/^预约处理\n/);
  await press("返回");
  await press("返回");
  expect(visibleText()).toContain("一年看一次");
});

it("returns from a reservation to the page that the product was searched from", async () => {
  await startTabs("服务", "首页");
  await press("搜索服务");
  await fill("请输入搜索内容", "稳盈");
  fireEvent.keyDown(document.activeElement!, { key: "Enter" });
  await press(/稳盈季季鑫一号/);
  await reserve();
  await press("返回");
  expect(visibleText()).toMatch(/^服务\n/);
});

it("returns from the reservation of a product in a notification to the form behind it", async () => {
  await beginForm();
  await tapNotice({ noticeType: PRODUCT_REMIND, id: example.investmentProduct.id, newTemplate: 1 });
  const deliver = holdReplies("addReservation");
  await reserve();
  await tapMessage();
  await deliver();
  expect(messageText()).toBe("预约成功");
  expect(visibleText()).toMatch(/^海阔天空/);
  await press("返回");
  expect(visibleText()).toMatch(/^预约处理\n/);
  await press("返回");
  expect(visibleText()).toContain(talk);
});

it("keeps a remark that is being typed when the adviser returns with a copied article", async () => {
  await openScreen("strategy.investor.send");
  await press(/^李静/);
  await press("确定");
  await fill("备注", talk);
  vi.spyOn(clipboard, "getString").mockResolvedValue("https://mp.weixin.qq.com/s/deposit-rates");
  await asyncDetectUri();
  await settle();
  expect(visibleText()).toContain(talk);
  await press("取消");
  await asyncDetectUri();
  await settle();
  expect(visibleText()).toContain("deposit-rates");
});

it("opens no second chat when the message is tapped while the lock covers the first", async () => {
  await openScreen("tracking.list");
  await tapMessage();
  const lock = { store, type: gestureType.VERIFY, showType: "show-dismiss", screenName: screenName.USER_GESTURE_PASSWORD_VERIFY } as const;
  navigation.showModal({ ...screenToOpen(screenName.USER_GESTURE_PASSWORD_EDIT, lock), style: { staysInFront: true } });
  await settle();
  await tapMessage();
  expect(document.querySelectorAll(`[data-screen=${screenName.IM_CONVERSATION_DETAIL}]`)).toHaveLength(1);
});

it("marks a chat as read only once the adviser sees it", async () => {
  const markRead = vi.spyOn(ImModule, "setReadMessage");
  const deliver = holdReplies("getConversationDetail");
  await openScreen("im_conversation_detail@colleague");
  await tapMessage();
  await deliver();
  const read = () => markRead.mock.calls.map(([{ conversationId }]) => conversationId);
  expect(read()).toEqual(["wx900001"]);
  await press("返回");
  expect(read()).toEqual(["wx900001", "im105"]);
});

it("opens the list of customers with its categories above the current screen if it has no tab", async () => {
  await startTabs("工作室", "首页", "学习");
  await tapPopUp("action://investor/tab");
  await press("客户分类");
  expect(visibleText()).toMatch(/^客户分类\n/);
  await press("已投客户");
  expect(visibleText()).toMatch(/^客户\n/);
  await press("客户分类");
  await tapMessage();
  await press("返回");
  expect(visibleText()).toMatch(/^客户\n/);
  await press("返回");
  expect(visibleText()).toMatch(/^林晓峰\n/);
});

it("closes a search, but not the courses behind it, which a link has opened", async () => {
  await startTabs("首页", "工作室");
  await tapPopUp("action://college/tab");
  await press("搜索课程");
  await press("取消");
  expect(visibleText()).toMatch(/^学习\n/);
});

it("shows the services below a single header, with their search, if they have no tab", async () => {
  await startTabs("首页", "工作室");
  await tapPopUp("action://service/tab");
  expect(visibleText()).toMatch(/^服务\n(?!服务\n)/);
  await press("搜索服务");
  await press("取消");
  await press("返回");
  expect(visibleText()).not.toMatch(/^服务\n/);
});

it("opens nothing from a pop-up after another screen has opened", async () => {
  await beginForm();
  const deliver = holdReplies("empsso");
  await tapPopUp("action://smallgift/detail");
  await tapMessage();
  await deliver();
  expect(visibleText()).toMatch(/^海阔天空/);
});

it("opens the screen of a tab above a form, and otherwise selects the tab", async () => {
  await startTabs("首页", "工作室");
  await tapPopUp("action://studio/tab");
  expect(store.getState().tabbar.index).toEqual({ index: 1 });
  await tapPopUp("action://tracking/list");
  await press("添加沟通记录");
  await fill("沟通内容", talk);
  await tapPopUp("action://home/tab");
  expect(visibleText()).toMatch(/^主页\n/);
  await press("返回");
  expect(visibleText()).toContain(talk);
});
