import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global, screenName } from "@/common";
import { deviceEvents } from "@/native/deviceEvents";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import type { EditorParams } from "@/screen/Editor/Editor";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { adviser, renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { CardEditor } from "./CardEditor";

const user = { ...adviser, honors: "年度最佳" };
const card = {
  ...user,
  weChatID: "lin",
  email: "lin@tavix.example",
  enterpirseName: "天维财富",
  enterpirseAddress: "世纪大道 88 号",
  cardEnterpirseAddress: "",
  positionDesc: "财富顾问",
} as MyInfo;

const load = vi.fn<typeof api.getMyInfo>();
const config = vi.fn<typeof api.searchCardConfig>();
const save = vi.fn<typeof api.updateMyCard>();
const push = vi.fn<(...opening: unknown[]) => void>();

const open = () => renderAsync(<CardEditor source="Card" />);
const button = (name: string | RegExp) => dom.getByRole<HTMLButtonElement>("button", { name });
const rows = () => dom.getAllByRole("button").map(({ textContent }) => textContent);

/** Writes into the field editor that a row opens. */
async function write(row: RegExp, text: string): Promise<void> {
  await press(row);
  const [name, params] = push.mock.lastCall as [string, EditorParams];
  expect(name).toBe(screenName.EDITOR);
  act(() => params.onChangeValue(text));
}

beforeEach(async () => {
  vi.resetAllMocks();
  await signIn(user);
  vi.spyOn(api, "getMyInfo").mockImplementation(load.mockResolvedValue({ success: true, data: card }));
  vi.spyOn(api, "searchCardConfig").mockImplementation(config.mockResolvedValue({ success: true, data: {} }));
  vi.spyOn(api, "updateMyCard").mockImplementation(save.mockResolvedValue({ success: true }));
  vi.spyOn(CardEditor.prototype, "pushModal").mockImplementation(push);
  spaceOutTaps();
});

it("sends the whole card with the edits, and stores them without undoing changes made elsewhere", async () => {
  await open();
  await write(/^微信号/, "lin_2027");
  await write(/^所获荣誉/, "");
  await signIn({ ...user, mobile: "13900139000" });

  save.mockResolvedValueOnce({ success: false });
  await press("保存");
  await dom.findByText("保存失败");

  const shown = vi.fn<(event: unknown) => void>();
  const stop = deviceEvents.on(global.UPDATE_CARD_SUCCESS_NOTIFICATION, shown);
  await press("保存");
  stop();
  const { email, enterpirseName, enterpirseAddress, cardEnterpirseAddress, positionDesc } = card;
  const edited = { weChatID: "lin_2027", honors: "" };
  const sent = { email, enterpirseName, enterpirseAddress, cardEnterpirseAddress, positionDesc, ...edited };
  expect(save.mock.lastCall).toEqual([sent]);
  const newUser = await userStorage.getUser();
  expect(newUser).toEqual({ ...user, mobile: "13900139000", ...sent });
  expect(shown.mock.calls).toEqual([[{ newUser }]]);
});

it("doesn't undo a change that was made elsewhere since the card was loaded", async () => {
  await open();
  await write(/^微信号/, "lin_2027");
  load.mockResolvedValue({ success: true, data: { ...card, positionDesc: "总监" } });
  await press("保存");
  expect(save).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ weChatID: "lin_2027", positionDesc: "总监" }));
});

it("also saves an edited address for the older business card", async () => {
  config.mockResolvedValue({ success: true, data: { modifyColumn: { address: true } } });
  await open();
  await write(/^公司地址/, "外滩 1 号");
  await press("保存");
  expect(save.mock.lastCall![0]).toMatchObject({ enterpirseAddress: "外滩 1 号", cardEnterpirseAddress: "外滩 1 号" });
});

it("doesn't store the adviser again if they have signed out during the save", async () => {
  await open();
  save.mockImplementation(async () => {
    await store.dispatch(globalActions.userActions.logoutSuccess());
    return { success: true };
  });
  await press("保存");
  expect(await userStorage.getUser()).toBeNull();
});

it.each([
  ["no optional field", undefined, {}, []],
  ["all fields", { company: true, position: true, address: true }, {}, ["公司天维财富", "职位财富顾问", "公司地址未设置"]],
  ["all fields, for an independent adviser", { position: true, company: false }, { independent: 1 as const }, []],
])("offers the editable fields if the enterprise allows %s", async (_case, modifyColumn, more, writable) => {
  load.mockResolvedValue({ success: true, data: { ...card, ...more, displayCusNum: 1 } });
  config.mockResolvedValue({ success: true, data: { modifyColumn } });
  await open();
  const always = ["头像", "微信号lin", "邮箱lin@tavix.example", "个人介绍未设置", "擅长领域未设置", "所获荣誉年度最佳"];
  expect(rows()).toEqual(expect.arrayContaining([...always, "管理资产未设置", "服务人数", ...writable]));
  // `rows` also returns the two buttons of the header.
  expect(rows()).toHaveLength(2 + always.length + 2 + writable.length);
  dom.getByText("independent" in more ? "咨询顾问" : "财富顾问");
});

it("disables 保存 until the card has loaded", async () => {
  config.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  expect(button("保存").disabled).toBe(true);
  await press(/服务繁忙.*点击重试/);
  expect(button("保存").disabled).toBe(false);
});
