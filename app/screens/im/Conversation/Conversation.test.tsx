import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import type { User } from "@/common/User";
import { imagePicker, type PickedPicture } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import type { ImPartner } from "@/net/records/ImConversation";
import { fakeNavigator, signIn, spaceOutTaps } from "@tests/support/screens";
import { Conversation } from "./Conversation";

const customer = { title: "海阔天空", convType: 1, sender: "wx900001" };
const group = { title: "", convType: 2, sender: "g1" };

const open = async (data: ImPartner, user: Partial<User> = {}, navigator = fakeNavigator()) => {
  await signIn(user);
  render(<Conversation data={data} showType="push-pop" screenName={screenName.IM_CONVERSATION_DETAIL} navigator={navigator} />);
};
const press = async (name: string) => void fireEvent.click(await dom.findByRole("button", { name }));

beforeEach(() => {
  vi.spyOn(api, "getConversationDetail").mockResolvedValue({ success: true, data: [] });
});

it("offers a retry if the history can't be loaded, and closes a conversation that the adviser isn't a member of", async () => {
  vi.mocked(api.getConversationDetail).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open(customer);
  await dom.findByText("服务繁忙");
  expect(dom.queryByLabelText("消息")).toBeNull();
  fireEvent.click(dom.getByText("点击重试"));
  await dom.findByLabelText("消息");
  cleanup();

  vi.mocked(api.getConversationDetail).mockResolvedValueOnce({ success: false, code: 410045, msg: "您已不在群聊中" });
  const pop = vi.fn<() => void>();
  await open(group, {}, fakeNavigator({ pop }));
  await dom.findByText("您已不在群聊中");
  expect(pop).toHaveBeenCalledOnce();
});

it.each([
  [customer, "邀请群聊", { type: 0, toIdentifier: "wx900001" }],
  [group, "邀请专家", { type: 1, groupId: "g1" }],
])("lets an enterprise's adviser invite others into %j", async (partner, name, params) => {
  const show = vi.spyOn(Conversation.prototype, "showModal").mockReturnValue();
  await open(partner);
  await press("更多");
  await press(name);
  expect(show.mock.calls).toEqual([[screenName.IM_CONVERSATION_SELECT_EXPERT, params]]);
});

it("doesn't let independent advisers invite others", async () => {
  await open(customer, { independent: 1 });
  await press("更多");
  await dom.findByRole("button", { name: "举报" });
  expect(dom.queryByRole("button", { name: /邀请/ })).toBeNull();
});

it("sends the WeChat id, or opens the screen that sets it", async () => {
  spaceOutTaps();
  const push = vi.spyOn(Conversation.prototype, "pushModal").mockReturnValue();
  vi.spyOn(api, "sendMessage").mockResolvedValue({ success: true, data: { random: 11 } });
  const ask = vi.spyOn(api, "getWechat").mockResolvedValueOnce({ success: false, code: 410026 });
  await open(customer);
  await press("更多");
  await press("发送微信号");
  await press("去设置");
  await vi.waitFor(() => expect(push.mock.calls).toEqual([[screenName.IM_SET_WECHAT]]));

  // Without a reply, it is unknown whether the adviser has a WeChat id.
  ask.mockResolvedValueOnce({ success: false, msg: "网络异常" });
  await press("发送微信号");
  await dom.findByText("网络异常");
  expect(dom.queryByText("去设置")).toBeNull();

  ask.mockResolvedValue({ success: true, data: { wechat: "lin_xiaofeng" } });
  await press("发送微信号");
  await dom.findByText("lin_xiaofeng");
});

it("shows an error if pictures can't be read because there is no network", async () => {
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue([new File([], "image.jpg")]);
  vi.spyOn(imagePicker, "readPictures").mockResolvedValue({ pictures: [], notice: "Failed to fetch dynamically imported module" });
  await open(customer);
  await press("更多");
  await press("发送图片");
  await press("从手机相册选择");
  await dom.findByText("网络连接失败，请检查网络后重试");
  await vi.waitFor(() => expect(dom.queryByLabelText("加载中")).toBeNull());
});

it("shows no loading view after the first picture, while the others are being read", async () => {
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue([new File([], "a.jpg"), new File([], "b.jpg")]);
  const picture: PickedPicture = { name: "a.jpg", uri: "data:," };
  const read = vi.spyOn(imagePicker, "readPictures").mockImplementation((_files, _max, onRead) => {
    onRead!(picture);
    return new Promise(() => {});
  });
  await open(customer);
  await press("更多");
  await press("发送图片");
  await press("从手机相册选择");
  await vi.waitFor(() => expect(read).toHaveBeenCalledOnce());
  await vi.waitFor(() => expect(dom.queryByLabelText("加载中")).toBeNull());
});

it("says that a picture can't be read, even if the adviser has left the chat after the first one", async () => {
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue([new File([], "a.jpg"), new File([], "b.jpg")]);
  let finish = () => {};
  const reading = new Promise<{ pictures: []; notice: string }>(
    (end) => (finish = () => end({ pictures: [], notice: "有1张图片无法读取" })),
  );
  vi.spyOn(imagePicker, "readPictures").mockReturnValue(reading);
  await open(customer);
  await press("更多");
  await press("发送图片");
  await press("从手机相册选择");
  cleanup();
  finish();
  expect(await dom.findByText("有1张图片无法读取")).toBeTruthy();
});

it("closes a panel for which the keyboard leaves no room", async () => {
  spaceOutTaps();
  const viewport = Object.assign(new EventTarget(), { height: 667, scale: 1 });
  vi.stubGlobal("visualViewport", viewport);
  const become = (height: number) => {
    viewport.height = height;
    act(() => void viewport.dispatchEvent(new Event("resize")));
  };
  const isOpen = () => dom.getByText("发送图片").closest("[inert]") === null;
  await open(customer);
  await press("更多");
  become(600);
  expect(isOpen()).toBe(true);
  become(400);
  expect(isOpen()).toBe(false);

  // Opening a panel closes the keyboard. The panel stays open while the visible area grows.
  await press("更多");
  become(450);
  become(667);
  expect(isOpen()).toBe(true);
});
