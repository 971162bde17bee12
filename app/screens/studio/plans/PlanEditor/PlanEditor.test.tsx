import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { fakeNavigator, press, spaceOutTaps } from "@tests/support/screens";
import type { DraftCategory } from "../draft/PlanDraft";
import { examplePlan } from "../examplePlan";
import { PlanAdd } from "./PlanAdd";
import { PlanEdit } from "./PlanEdit";

/** The parameters that the editor passes to the screens that it opens. */
interface Opened {
  amount: number;
  ratio: number;
  onChangeValue: (value: string | number) => void;
  onSelect: (template: AssetsPlan, amount: string) => void;
  onConfirm: (category?: DraftCategory) => void;
}

const push = vi.fn<(opened: { screen: string; props?: object }) => void>();
const navigator = fakeNavigator({ push });
const last = () => push.mock.lastCall![0] as { screen: string; props: Opened };
const type = (name: string, value: string) => fireEvent.change(dom.getByLabelText(name), { target: { value } });
const isOn = (name: string) => !dom.getByRole<HTMLButtonElement>("button", { name }).disabled;
const tabs = () => dom.queryAllByRole("tab").map(({ textContent }) => textContent);
const category = (categoryName: string, ratio: number): DraftCategory => ({
  id: 0,
  categoryId: -1,
  categoryName,
  ratio,
  assetsProduct: [],
});

beforeEach(spaceOutTaps);

it("adds categories until the whole total is assigned, and saves the plan once", async () => {
  const add = vi.spyOn(api, "addAssets").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  render(<PlanAdd navigator={navigator} />);
  type("资产配置方案名称", "三等分");
  type("资产配置方案介绍", "各三分之一");
  expect(isOn("添加分类")).toBe(false);
  await press(/^资产配置金额/);
  act(() => last().props.onChangeValue(0));
  await press(/^资产配置金额/);
  act(() => last().props.onChangeValue(1000));
  expect(dom.queryByRole("button", { name: /^资产配置金额/ })).toBeNull();

  for (const [name, ratio, amount] of [
    ["现金", 33.33, 1000],
    ["保障", 33.33, 666.7],
    ["增长", 33.34, 333.4],
  ] as const) {
    expect(isOn("保存")).toBe(false);
    await press("添加分类");
    expect(last()).toMatchObject({ screen: screenName.STRATEGY_CATEGORY_ADD, props: { amount, totalAmount: 1000 } });
    act(() => last().props.onConfirm(category(name, ratio)));
  }
  expect(tabs()).toEqual(["现金33.33%", "保障33.33%", "增长33.34%"]);
  expect(isOn("添加分类")).toBe(false);

  await press("保存");
  await dom.findByText("保存失败");
  await press("保存");
  await press("保存");
  expect(add).toHaveBeenCalledTimes(2);
  expect(add.mock.lastCall).toEqual([expect.objectContaining({ name: "三等分", totalAmount: 1000 })]);
  dom.getByText("保存成功");
});

it("marks a template's category whose amounts don't suit the total, until it is edited", async () => {
  const { plan } = examplePlan;
  const template = {
    ...plan,
    totalAmount: undefined,
    categoryList: plan.categoryList!.toSpliced(1, 1, { ...plan.categoryList![2]!, ratio: 16.67 }),
  };
  vi.spyOn(api, "getAssetsDetail").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true, data: template });
  render(<PlanAdd navigator={navigator} />);
  await press(/^基础资产配置方案模板/);
  const chooseTemplate = () => act(async () => last().props.onSelect(template, "800"));
  await chooseTemplate();
  expect(tabs()).toEqual([]);
  await chooseTemplate();
  dom.getByText("800");
  expect(isOn("保存")).toBe(false);

  await press(dom.getByAltText("产品金额未填写"));
  await press("去编辑");
  expect(last()).toMatchObject({ screen: screenName.STRATEGY_CATEGORY_EDIT, props: { ratio: 50, amount: 400 } });
  act(() => last().props.onConfirm({ ...category("固定收益", 50), isUnchecked: undefined }));
  expect(dom.queryByAltText("产品金额未填写")).toBeNull();
  expect(isOn("保存")).toBe(true);
});

it("frees the share of a deleted category, and opens the new last tab", async () => {
  render(<PlanEdit navigator={navigator} data={examplePlan.plan} />);
  expect([isOn("保存"), isOn("添加分类")]).toEqual([true, false]);
  await press(/^企业周转金/, "tab");
  const editLast = () => press(dom.getAllByRole("button", { name: "编辑分类" }).at(-1)!);
  await editLast();
  act(() => last().props.onConfirm());
  expect(dom.getByRole("tab", { selected: true }).textContent).toBe("海外投资16.67%");
  expect([isOn("保存"), isOn("添加分类")]).toEqual([false, true]);
  await editLast();
  expect(last().props.amount).toBe(500);
});

it("keeps a category that is being edited while a template arrives", async () => {
  const { plan } = examplePlan;
  const detail = vi.spyOn(api, "getAssetsDetail").mockResolvedValueOnce({ success: true, data: plan });
  render(<PlanAdd navigator={navigator} />);
  await press(/^基础资产配置方案模板/);
  const { onSelect } = last().props;
  await act(async () => onSelect(plan, "800"));
  await press(dom.getAllByRole("button", { name: "编辑分类" }).at(-1)!);
  const { onConfirm } = last().props;
  detail.mockResolvedValueOnce({ success: true, data: { ...plan, categoryList: plan.categoryList!.slice(0, 1) } });
  await act(async () => onSelect(plan, "800"));
  act(() => onConfirm(category("养老", 10)));
  expect(tabs()).toEqual([expect.stringContaining(plan.categoryList![0]!.categoryName!), "养老10%"]);
});
