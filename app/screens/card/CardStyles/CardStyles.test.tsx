import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { api } from "@/net/api";
import { userStorage } from "@/storage/userStorage";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { CardStyles } from "./CardStyles";

const save = vi.fn<typeof api.updateCardStyle>();

async function open(cardCfg: string | undefined, style?: User["style"]): Promise<void> {
  await signIn({ style });
  vi.spyOn(api, "searchCardConfig").mockResolvedValue({ success: true, data: { cardCfg } });
  await renderAsync(<CardStyles />);
}
const names = (checked?: boolean) => dom.queryAllByRole("radio", { checked }).map(({ textContent }) => textContent);

beforeEach(() => {
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: false });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: false });
  vi.spyOn(api, "updateCardStyle").mockImplementation(save.mockReset().mockResolvedValue({ success: true }));
  spaceOutTaps();
});

it.each([
  ["0,2,4", "4", ["商务风格", "个性风格", "无logo商务风格"], "无logo商务风格"],
  ["4,1", 1, ["简约风格", "无logo商务风格"], "简约风格"],
  ["2,3", 1, ["个性风格", "极简风格"], "个性风格"],
  ["2, 3,7", undefined, ["个性风格"], "个性风格"],
])("with the enterprise's styles %j and the current style %j, offers %j", async (cardCfg, style, offered, chosen) => {
  await open(cardCfg, style);
  expect(names()).toEqual(offered);
  expect(names(true)).toEqual([chosen]);
});

it("disables 保存 if the enterprise offers no styles", async () => {
  await open(undefined, 1);
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "保存" }).disabled).toBe(true);
});

it("stores only the chosen style, and updates the cards after the save has succeeded", async () => {
  await open("0,1", 0);
  const onStyleChange = vi.fn<(event: unknown) => void>();
  const stop = deviceEvents.on(global.CHANGE_CARD_STYLE_NOTIFICATION, onStyleChange);
  await signIn({ mobile: "13900139000", style: 0 });
  await press("简约风格", "radio");
  save.mockResolvedValueOnce({ success: false });
  await press("保存");
  await dom.findByText("更换样式失败");
  expect(onStyleChange).not.toHaveBeenCalled();

  await press("保存");
  stop();
  expect(save).toHaveBeenLastCalledWith({ style: 1 });
  expect(onStyleChange.mock.calls).toEqual([[{ cardStyle: 1 }]]);
  expect(await userStorage.getUser()).toMatchObject({ mobile: "13900139000", style: 1 });
});
