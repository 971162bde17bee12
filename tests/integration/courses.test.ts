import { expect, it } from "vitest";
import { countSent, expectSameWhenReopened, holdReplies, openScreen, press, visibleText } from "./app";

it.each(["college.video.detail", "college.topic.detail", "college.plain.detail"] as const)(
  "%s: sends a like once while its reply is pending",
  async (name) => {
    await openScreen(name);
    const deliver = holdReplies("fabulous");
    await press(/点赞|^\d+$/);
    await press(/点赞|^\d+$/);
    await deliver();
    expect(countSent("fabulous")).toBe(1);
    if (name !== "college.video.detail") await expectSameWhenReopened();
  },
);

it("removes deleted courses from 历史观看 at once, then loads the following ones", async () => {
  await openScreen("college.history");
  expect(visibleText()).toContain("老顾问的一天");
  await press("编辑");
  await press("全选");
  await press("删除");
  const deliver = holdReplies("selectPlayRecord");
  await press("确定");
  expect(visibleText()).toBe("历史观看");
  await deliver();
  expect(visibleText()).toContain("客户嫌收益低：第一句怎么说");
  await expectSameWhenReopened();
});
