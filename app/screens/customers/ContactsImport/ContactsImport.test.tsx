import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { contacts } from "@/native/contacts";
import { api } from "@/net/api";
import { press, renderAsync, signIn, spaceOutTaps } from "@tests/support/screens";
import { AddressBook } from "./AddressBook";
import { ContactsImport } from "./ContactsImport";

it("marks exactly the contacts that it adds", async () => {
  spaceOutTaps();
  await signIn();
  const entry = (name: string, tel: string, alphabet: string) => ({ name, tel, alphabet });
  const all = [entry("李梅", "13900139000", "limei"), entry("李梅", "13900139001", "limei"), entry("王建国", "13800138000", "wangjianguo")];
  vi.spyOn(AddressBook.prototype, "open").mockReturnValue();
  vi.spyOn(AddressBook.prototype, "add").mockResolvedValue(all);
  vi.spyOn(contacts, "choose").mockResolvedValue([]);
  const add = vi.spyOn(api, "customerImport").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await renderAsync(<ContactsImport type="1" />);
  await press(/选择文件/);
  for (const name of [/王建国/, /13900139001/, /王建国/]) await press(name, "checkbox");
  expect(dom.getByRole("checkbox", { checked: true }).textContent).toBe("李梅13900139001");
  await press("确定(1)");
  dom.getByText("添加客户失败");
  await press("确定(1)");
  dom.getByText("成功导入1个客户");
  const sent = { customers: [{ name: "李梅", mobile: "13900139001" }] };
  expect(add.mock.calls).toEqual([[sent], [sent]]);
});
