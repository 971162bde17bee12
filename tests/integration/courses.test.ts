import { expect, it } from "vitest";
import { countSent, expectSameWhenReopened, holdReplies, openScreen, press, visibleText } from "./app";

it.each(["college.video.detail", "college.topic.detail", "college.plain.detail"] as const)(
  "%s: sends a like once while its reply is pending",
  async (name) => {
    await openScreen(name);
    const arrive = holdReplies("fabulous");
    await press(/点赞|^\d+$/);
    await press(/点赞|^\d+$/);
    await arrive();
    expect(countSent("fabulous")).toBe(1);
    if (name !== "college.video.detail") await expectSameWhenReopened();
  },
);

it("takes deleted courses out of 历史观看 at once, and fills up with those that follow", async () => {
  await openScreen("college.history");
  expect(visibleText()).toContain("老顾问的一天");
  await press("编辑");
  await press("全选");
  await press("删除");
  const arrive = holdReplies("selectPlayRecord");
  await press("确定");
  expect(visibleText()).toBe("历史观看");
  await arrive();
  expect(visibleText()).toContain("客户嫌收益低：第一句怎么说");
  await expectSameWhenReopened();
});
