/*
 * Drives the category editor through its two variants, one for a new category and one for an
 * existing one. The navigator is fake, so the lists of categories and products never open: the
 * tests take the props that were pushed and call their callbacks instead. The results are read
 * from the page and from the calls of `onConfirm`.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { theme } from "@/common/theme";
import { fakeNavigator, press, spaceOutTaps } from "@tests/support/screens";
import type { DraftCategory, DraftProduct } from "../draft/PlanDraft";
import { examplePlan } from "../examplePlan";
import { CategoryAdd } from "./CategoryAdd";
import { CategoryEdit } from "./CategoryEdit";

interface Opened {
  categoryId: number;
  products: DraftProduct[];
  onSelect: (category: { id: number; name: string }) => void;
  onConfirm: (products: DraftProduct[]) => void;
}

const push = vi.fn<(opened: { props?: object }) => void>();
const navigator = fakeNavigator({ push });
/**
 * Returns the props of the screen that was pushed last. Call it only after a press that opens one.
 */
const opened = () => push.mock.lastCall![0].props as Opened;
const onConfirm = vi.fn<(category?: DraftCategory) => void>();
const field = (name: string) => dom.getByLabelText<HTMLInputElement>(name, { selector: "input" });
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } });
const canSave = () => !dom.getByRole<HTMLButtonElement>("button", { name: "保存" }).disabled;

beforeEach(() => {
  onConfirm.mockClear();
  spaceOutTaps();
});

it("refuses a share above the limit, and ignores all but two decimals", async () => {
  render(<CategoryAdd navigator={navigator} amount={333.4} totalAmount={1000} onConfirm={onConfirm} />);
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "添加产品" }).disabled).toBe(true);
  type("分类名称", "现金");
  // 333.4 out of 1000 allows 33.34 percent. 33.35 is above that, but 33.349 is cut to 33.34 and
  // fits, where rounding would have made it 33.35.
  type("占比", "33.35");
  expect([canSave(), field("占比").style.color]).toEqual([false, theme.color.danger]);
  type("占比", "33.349");
  dom.getByText("占资产总额 333.40 万元");
  await press("保存");
  // The second press must not confirm again, so only one call is expected below.
  await press("保存");
  expect(onConfirm.mock.calls).toEqual([[expect.objectContaining({ id: 0, categoryId: -1, categoryName: "现金", ratio: 33.34 })]]);
});

it("divides the share among the products, which are removed when another category is chosen", async () => {
  render(<CategoryEdit navigator={navigator} {...examplePlan.category} amount={500} totalAmount={1000} onConfirm={onConfirm} />);
  type("稳盈季季鑫一号", "5");
  // The category's share is 500. The other product takes 300 and this one now 5, which leaves 195.
  dom.getByText("剩余配置金额 195.00 万元");
  expect(canSave()).toBe(false);
  fireEvent.click(dom.getAllByRole("button", { name: "删除", hidden: true })[1]!);
  await press("确定");
  expect(dom.queryByLabelText("稳盈季季鑫一号")).toBeNull();
  type("占比", "30");
  // 30 percent of 1000 is 300, exactly the amount of the product that is left.
  dom.getByText("剩余配置金额 0.00 万元");
  expect(canSave()).toBe(true);

  await press(/^分类/);
  // Choosing 5001 leaves the product in the draft, whereas choosing -1 further down empties the
  // list.
  act(() => opened().onSelect({ id: 5001, name: "固定收益" }));
  dom.getByText("固定收益");
  await press("添加产品");
  expect(opened()).toMatchObject({ categoryId: 5001, products: [{ productId: 20012, amount: 300 }] });
  await press(/^分类/);
  act(() => opened().onSelect({ id: -1, name: "自定义分类" }));
  // The name passed for the own category isn't taken over. The adviser has to type one.
  expect([field("分类名称").value, canSave()]).toEqual(["", false]);
  await press("添加产品");
  expect(opened()).toMatchObject({ categoryId: -1, products: [] });
});

it("selects the preset minimum on focus, but not an amount that was typed before", () => {
  const [typed, untouched] = examplePlan.category.assetsProduct;
  // The first product keeps its amount. The second one loses it, so its field shows the preset
  // minimum of 50.
  const assetsProduct = [typed!, { ...untouched!, amount: undefined }];
  render(
    <CategoryEdit
      navigator={navigator}
      {...examplePlan.category}
      assetsProduct={assetsProduct}
      amount={500}
      totalAmount={1000}
      onConfirm={onConfirm}
    />,
  );
  const selectedTextOf = ({ name }: DraftProduct) => {
    const input = field(name);
    act(() => input.focus());
    return input.value.slice(input.selectionStart!, input.selectionEnd!);
  };
  // An empty selection lets the adviser go on editing a typed amount. The selected 50 is replaced
  // by the first key.
  expect(assetsProduct.map(selectedTextOf)).toEqual(["", "50"]);
});

it("deletes the category after a confirmation", async () => {
  render(<CategoryEdit navigator={navigator} {...examplePlan.overseas} amount={167} totalAmount={1000} onConfirm={onConfirm} />);
  // The remaining amount is missing here, because it is unknown for a product in a foreign
  // currency.
  expect(dom.queryByText(/^剩余配置金额/)).toBeNull();
  await press("删除分类");
  await press("取消");
  expect(onConfirm).not.toHaveBeenCalled();
  await press("删除分类");
  await press("确定");
  // The inner empty array stands for one call without arguments, which tells the caller that the
  // category was deleted.
  expect(onConfirm.mock.calls).toEqual([[]]);
});
