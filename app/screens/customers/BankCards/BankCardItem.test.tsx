import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { BankCardItem } from "./BankCardItem";

it.each([
  ["certified", { status: 2, source: 2 }, "已认证", 0],
  ["from the back office", { status: 1, source: 1 }, "", 0],
  ["the adviser's own", { status: 1, source: 2 }, "编辑", 1],
])("can be pressed only if the adviser may edit it: %s", (_which, state, mark, buttons) => {
  const card = { id: 1, accountName: "王建国", cardNum: "6222021001", ...state };
  const { container, queryAllByRole } = render(<BankCardItem card={card} onPress={() => {}} />);
  expect(container.textContent).toBe(`-${mark}6222 0210 01开户名王建国身份证号码`);
  expect(queryAllByRole("button")).toHaveLength(buttons);
});
