import { expect, it } from "vitest";
import { env } from "@/common/env";
import { adviser } from "@tests/support/screens";
import { menuEntries } from "./menuEntries";

const context = { user: { ...adviser, id: 7 }, token: "t" };
const fixed = "实时资讯 精选活动 营销主页 营销线索";

env.kro = { ...env.kro, insApi: "https://ins.example" };

it.each([
  [[2, 3, 4], false, `朋友圈助手 精品海报 转发助手 ${fixed} 敬请期待`],
  [[3], false, `精品海报 ${fixed}`],
  [[3], true, `精品海报 保险助手 ${fixed} 敬请期待`],
  [[], true, `保险助手 ${fixed}`],
  [[1, 99], false, fixed],
  [[2, 3, 4, 2, 3], false, "朋友圈助手 精品海报 转发助手 朋友圈助手 精品海报 实时资讯 精选活动 营销线索"],
])("with the own entries %j and insurance %s, it shows %s", (tabList, showIns, titles) => {
  const shown = menuEntries({ tabList, showIns }, context).map(({ title }) => title);
  expect(shown.join(" ")).toBe(titles);
});
