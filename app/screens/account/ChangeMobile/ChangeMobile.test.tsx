/*
 * Draws both steps of a number change together and checks that the first step picks up a change
 * whose result never arrived. The change replies with `unsaved: "maybe"` and the first request for
 * the adviser's data fails, so the new number only becomes known through a later request. The next
 * code must then go to that number.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { takeAnotherChance } from "@/common/anotherChance";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { adviser, draw, press, signIn } from "@tests/support/screens";
import { ConfirmMobile } from "../ConfirmMobile/ConfirmMobile";
import { ChangeMobile } from "./ChangeMobile";

const changed = "13900139000";

beforeEach(() => signIn());

it("sends the next code to the number that holds after the reply to the change was lost", async () => {
  const sendCode = vi.spyOn(api, "sendCheckCode").mockResolvedValue({ success: true });
  vi.spyOn(api, "changeMobile").mockResolvedValue({ success: false, msg: "未收到结果", unsaved: "maybe" });
  vi.spyOn(api, "getMyInfo")
    .mockResolvedValueOnce({ success: false })
    .mockResolvedValue({ success: true, data: { ...adviser, mobile: changed } as MyInfo });
  await draw(
    <>
      <ConfirmMobile user={adviser} />
      <ChangeMobile user={adviser} />
    </>,
  );
  fireEvent.change(dom.getByPlaceholderText("请输入手机号"), { target: { value: changed } });
  await press("确认修改");
  await dom.findByText("未收到结果");
  await act(async () => takeAnotherChance());
  await dom.findByText(changed);
  // Finds the button of the first step only, because the one of the second step reads 发送验证码.
  await press(dom.getByText("获取验证码"));
  expect(sendCode.mock.lastCall![0]).toMatchObject({ mobile: changed });
});
