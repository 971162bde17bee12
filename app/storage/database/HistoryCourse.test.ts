/*
 * Runs the watched-course store against a real SQLite database in memory, from the call down to
 * the stored rows. Rows stay in place between the tests, so they work with different user ids, 7
 * and 8, and count only their own rows.
 */
import { expect, it } from "vitest";
import { HistoryCourse } from "./HistoryCourse";

it("keeps one row for each course that a user has watched", async () => {
  const record = { userId: 7, courseId: 1, title: "基金入门", playSeconds: 1000 };
  await HistoryCourse.saveOrUpdate(record);
  await HistoryCourse.saveOrUpdate({ ...record, title: null, playSeconds: 2000 });
  const { data, totalElements } = await HistoryCourse.list({ userId: 7, orderBy: "timeCreated", pageNo: 1, pageSize: 10 });
  expect(totalElements).toBe(1);
  // The number 1 comes back as "1" because the column is a varchar, while the null title shows
  // that a second save overwrites.
  expect(data).toMatchObject([{ courseId: "1", title: null, playSeconds: 2000 }]);
});

it("lists the highest first, by pages, and deletes by course", async () => {
  await Promise.all(Array.from({ length: 10 }, (_, courseId) => HistoryCourse.save({ userId: 8, courseId, playSeconds: courseId })));
  const page = () => HistoryCourse.list({ userId: 8, orderBy: "playSeconds", pageNo: 1, pageSize: 10 });
  // Ten rows fill a page of ten, so `last` is false; it turns true once the page is short.
  expect(await page()).toMatchObject({ success: true, totalElements: 10, last: false, data: { 0: { playSeconds: 9 } } });

  // An empty list matches no row, and neither does another user's id.
  await HistoryCourse.deleteByCourse({ userId: 8, courseIds: [] });
  await HistoryCourse.deleteByCourse({ userId: 7, courseIds: [2] });
  await HistoryCourse.deleteByCourse({ userId: 8, courseIds: [3] });
  expect(await page()).toMatchObject({ totalElements: 9, last: true });
  expect(await HistoryCourse.getBy({ userId: 8, courseId: 3 })).toBeUndefined();

  const unknown = await HistoryCourse.list({ userId: 8, orderBy: "1; --", pageNo: 1, pageSize: 10 });
  expect(unknown).toEqual({ success: false, data: [], totalElements: 0, last: true });
});
