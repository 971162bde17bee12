import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { fakeNavigator, press } from "@tests/support/screens";
import { Editor, type EditorParams } from "./Editor";

const onChangeValue = vi.fn<EditorParams["onChangeValue"]>();
const pop = vi.fn<() => void>();
const popToRoot = vi.fn<() => void>();
const navigator = fakeNavigator({ pop, popToRoot });

const edit = (params: Partial<EditorParams>) =>
  render(<Editor navigator={navigator} showType="push-pop" onChangeValue={onChangeValue} {...params} />);
const field = () => screen.getByRole<HTMLInputElement>("textbox");
const done = () => screen.getByRole<HTMLButtonElement>("button", { name: "完成" });
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const finish = () => press(done());

beforeEach(() => void vi.clearAllMocks());

it("passes on the typed text once and closes", async () => {
  edit({ placeholder: "输入公司名", maxLength: 30 });
  expect(done().disabled).toBe(true);
  type("海岸财富");
  await finish();
  await finish();
  expect(onChangeValue.mock.calls).toEqual([["海岸财富"]]);
  expect(pop).toHaveBeenCalledTimes(1);
  cleanup();
  edit({ value: "海岸财富" });
  type("");
  expect(done().disabled).toBe(true);
});

it("passes on an empty text if that is allowed, and returns to the root with `backToRoot`", async () => {
  edit({ value: "旧的介绍", blankable: true, enableMultiline: true, maxLength: 5, backToRoot: true });
  expect(field().maxLength).toBe(200);
  type("");
  await finish();
  expect(onChangeValue.mock.calls).toEqual([[""]]);
  expect([pop, popToRoot].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

it.each([
  ["12", 12],
  ["1,200.50万", 1200],
  ["abc", undefined],
])("reads %j as a whole number", async (text, number) => {
  edit({ keyboardType: "integer" });
  for (const key of text) type(field().value + key);
  expect(done().disabled).toBe(number === undefined);
  await finish();
  expect(onChangeValue.mock.calls).toEqual(number === undefined ? [] : [[number]]);
});

it("keeps a value that isn't valid, says why and puts the cursor back", async () => {
  edit({ value: "zhou@", valid: { type: "email", nullable: false } });
  await finish();
  fireEvent.click(await screen.findByText("确定"));
  expect(document.activeElement).toBe(field());
  expect(onChangeValue).not.toHaveBeenCalled();
  type("zhou@tavix.cn");
  // The button ignores a second press immediately after the first, so this presses it until it reacts.
  await vi.waitFor(async () => {
    await finish();
    expect(onChangeValue.mock.calls).toEqual([["zhou@tavix.cn"]]);
  });
});
