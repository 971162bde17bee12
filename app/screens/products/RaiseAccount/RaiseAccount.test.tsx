import { render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { clipboard } from "@/native/clipboard";
import { press } from "@tests/support/screens";
import { RaiseAccount } from "./RaiseAccount";

it.each([
  [true, "复制成功"],
  [false, "复制失败"],
])("copies the product's name and the rows, and shows whether that has worked: %s", async (isCopied, message) => {
  const copy = vi.spyOn(clipboard, "setString").mockResolvedValue(isCopied);
  const showToast = vi.fn<(text: string) => void>();
  const rows = [{ name: "募集账户名称", value: "安享专户" }, { name: "打款备注", value: "" }, { name: "联行号" }];
  render(<RaiseAccount rows={rows} productName="安享信托" showToast={showToast} />);
  await press(dom.getByText("复制募集账号信息"));
  expect(copy.mock.lastCall).toEqual(["安享信托\n募集账户名称: 安享专户\n打款备注: -\n联行号: -"]);
  expect(showToast.mock.calls).toEqual([[message]]);
});
