/*
 * Tests the list of courses with its categories, which stay in the document as tab panels and are
 * `inert` while closed. The tests therefore search only the open panel, unless they are about the
 * closed ones. They cover the filter by part, loading in steps while scrolling, the way back to
 * the same place, a failed request and the time at which pictures load.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

/** Returns the buttons of the open category. The other categories are in the document, too. */
const shown = () => app.page.locator("[role=tabpanel]:not([inert])").getByRole("button");
const openCategory = (name: string) => app.page.getByRole("tab", { name }).click();

it("finds a course by its category and part, and returns to the same scroll position", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await openCategory("学习");
  await openCategory("产品学堂");
  await shown().filter({ hasText: "城投债还能不能买" }).waitFor();
  await shown().getByText("海外配置", { exact: true }).click();
  await shown().filter({ hasText: "城投债还能不能买" }).waitFor({ state: "detached" });
  await shown().filter({ hasText: "美元资产还能不能配" }).waitFor();

  await openCategory("客户经营");
  const courses = shown().filter({ hasText: "人已学" });
  // Showing the last course loads the next 20. The category has 45, so the third step adds only 5.
  for (const count of [20, 40, 45]) {
    await expect.poll(() => courses.count()).toBe(count);
    await courses.last().scrollIntoViewIfNeeded();
  }
  // The 43rd course exists only after the third step, so a list that started again from the top
  // wouldn't contain it.
  const course = courses.nth(42);
  // The box is measured from the edge of the window, so an equal box means an equal scroll
  // position.
  const place = await course.boundingBox();
  await course.click();
  await app.button("返回").click();
  // Waits until the course has left the document, so that the list is measured at rest.
  await app.button("返回").waitFor({ state: "detached" });
  expect(await course.boundingBox()).toEqual(place);

  await openCategory("产品学堂");
  await shown().filter({ hasText: "美元资产还能不能配" }).waitFor();
  await openCategory("客户经营");
  expect(await course.boundingBox()).toEqual(place);
});

it("shows why courses couldn't be loaded, and tries again after a press", async () => {
  app = await App.start({ signedIn: true });
  // Refuses four requests, because the open category and three others load at the same time, in any order.
  await app.control("answer", { name: "common/course/listWithScope.json", times: 4, body: { code: 1, msg: "服务繁忙" } });
  await app.open();
  await openCategory("学习");
  // The message is itself the button for another try. All four refusals are used up by then, so
  // the new request gets the real answer.
  await shown().filter({ hasText: "服务繁忙" }).click();
  await shown().filter({ hasText: "人已学" }).first().waitFor();
});

it.each([
  ["current", () => {}],
  ["older", () => void Reflect.deleteProperty(IntersectionObserver.prototype, "scrollMargin")],
])("loads the pictures below the open page's edge, but none of another page until it opens, in %s browsers", async (_, removeFeature) => {
  app = await App.start({ signedIn: true });
  // Has to run before the app's own scripts, so that they find the browser without the feature.
  await app.page.addInitScript(removeFeature);
  await app.open();
  await openCategory("学习");
  const remote = "img[decoding=async]";
  await shown().locator(remote).first().waitFor();
  // True if a picture has finished loading although it starts below the window's lower edge, which
  // means before anyone has scrolled to it.
  const isLoadedBelow = (pictures: HTMLImageElement[]) =>
    pictures.some((picture) => picture.complete && picture.getBoundingClientRect().top > innerHeight);
  await expect.poll(() => shown().locator(remote).evaluateAll(isLoadedBelow)).toBe(true);
  const closed = app.page.locator("[role=tabpanel][inert]");
  expect(await closed.locator(remote).count()).toBe(0);
  // Keeps the element itself. The locator asks for `inert` and would no longer find this panel
  // once it is open.
  const newest = (await closed.first().elementHandle())!;
  await openCategory("最新上架");
  await newest.waitForSelector(remote);
});
