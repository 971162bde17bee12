import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { CustomerAdd, type CustomerAddParams } from "./CustomerAdd";

const add = vi.fn<typeof api.addConsumerRequest>();
const update = vi.fn<typeof api.updateCustomer>();
const attach = vi.fn<typeof api.mergeMarketingClue>();
let back = vi.fn<() => void>();

const form = createRef<CustomerAdd>();
const save = (taps = 1) => act(async () => void (await Promise.all(Array.from({ length: taps }, () => form.current!.onSubmit()))));
const fill = (label: string, value: string) => fireEvent.change(dom.getByLabelText(label, { exact: false }), { target: { value } });

/** Opens the form and fills in the required fields. */
async function open(params: CustomerAddParams = {}) {
  vi.spyOn(CustomerAdd.prototype, "pushModal").mockImplementation((name: string, opened?: object) => {
    const { doSetChannel } = opened as { doSetChannel: (source: { id: number; name: string }) => void };
    if (name === screenName.INVESTOR_CHANNEL_LIST) doSetChannel({ id: 6, name: "自有资源" });
  });
  await renderAsync(<CustomerAdd ref={form} {...params} />);
  fill("手机号码", "13800138001");
  await press(/^客户来源/);
}

beforeEach(() => {
  add.mockReset().mockResolvedValue({ success: true, data: 1048 });
  update.mockReset().mockResolvedValue({ success: true });
  attach.mockReset().mockResolvedValue({ success: true });
  vi.spyOn(api, "addConsumerRequest").mockImplementation(add);
  vi.spyOn(api, "updateCustomer").mockImplementation(update);
  vi.spyOn(api, "mergeMarketingClue").mockImplementation(attach);
  back = vi.spyOn(CustomerAdd.prototype, "back").mockReturnValue();
});

it("saves once, including texts in rows that are hidden again", async () => {
  await open();
  await press("显示更多");
  fill("邮箱", "nobody");
  await press(/^性别/);
  await press("女");
  await press(/^投资偏好/);
  await press(dom.getAllByRole("button", { name: "完成" }).at(-1)!);
  await press("收起");
  await save(2);
  expect(add).toHaveBeenCalledOnce();
  const sent = { mobile: "13800138001", source: 6, gender: "1", genderStr: "女", email: "nobody", investmentPreference: null, name: null };
  expect(add.mock.lastCall![0]).toMatchObject(sent);
  expect(back).toHaveBeenCalledOnce();
});

it("doesn't add the customer again if only attaching the clue has failed", async () => {
  attach.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open({ clueInfo: { wechatInfoId: "900002" } });
  await save();
  expect(back).not.toHaveBeenCalled();
  // The back office has verified the customer meanwhile.
  const verified = { id: 1048, mobile: "13800138001", name: "钱文斌", gender: 1 };
  vi.spyOn(api, "getCustomerInfo").mockResolvedValue({ success: true, data: verified as never });
  // The customer has been added anyway, so the number can't be changed.
  expect((dom.getByLabelText("手机号码", { exact: false }) as HTMLInputElement).readOnly).toBe(true);

  await save();
  expect(add).toHaveBeenCalledOnce();
  expect(update.mock.lastCall![0]).toMatchObject(verified);
  const clue = [{ wechatInfoIdList: ["900002"], customerId: 1048, transformType: 1 }];
  expect(attach.mock.calls).toEqual([clue, clue]);
  expect(back).toHaveBeenCalledOnce();
});
