import { expect, it } from "vitest";
import { openScreen, press, visibleText } from "./app";
import { nameOf, pressables, pressElement } from "./page";

type Name = string | RegExp;

it.each<[screen: Parameters<typeof openScreen>[0], button: string, before?: Name[]]>([
  ["calendar.list", "月历"],
  ["im_conversation_list@experts", "Zorvane专家", ["专家库"]],
  ["investor", "显示全部", ["筛选"]],
  ["investor.add", "显示更多"],
  ["leads.addAllProduct@investments", "固定收益"],
  ["leads.card", "展开更多"],
  ["service.detail.attachment", "查看更多"],
  ["studio.appoint.insurance.upload", "相关问卷"],
  ["team.switch", "收起上海分公司"],
  ["tracking.add", "提醒时间请选择提醒时间"],
])("shows more while a part is unfolded: %s, %s", async (screen, name, before = []) => {
  await openScreen(screen);
  for (const choice of before) await press(choice);
  const button = pressables().find((one) => nameOf(one) === name)!;
  const look = () => ({ isOpen: button.getAttribute("aria-expanded"), length: visibleText().length });
  const looks = [look()];
  await pressElement(button);
  looks.push(look());
  const [folded, unfolded] = looks.toSorted((one, other) => one.length - other.length);
  expect([folded!.isOpen, unfolded!.isOpen]).toEqual(["false", "true"]);
});
