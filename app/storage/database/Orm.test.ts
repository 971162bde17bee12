/*
 * Checks the base table class through a small subclass, using a real SQLite database in memory.
 * The tests share one table, which is emptied before each of them, so every test saves the rows it
 * needs. They cover the conversion of names and values, partial updates, criteria, paging and the
 * results of failing statements.
 */
import { beforeEach, expect, it } from "vitest";
import { type FieldsOf, Orm, type OrmProps } from "./Orm";
import { SQLite } from "./SQLite";

const columns = {
  serial: "integer primary key autoincrement",
  id: "integer",
  userId: "varchar(64)",
  lastName: "varchar(64)",
  isMuti: "boolean",
  totalSize: "integer",
} as const;

/**
 * The base constructor reads these static members from the subclass and joins alias, version and
 * build into the table name.
 */
class People extends Orm<typeof columns> {
  static override alias = "t_people";
  static override baseProps: OrmProps = { database: new SQLite(), version: "20200101", build: 3 };
  static override modelTypes = columns;
}

/**
 * The constructor starts to create the table without waiting for it. Later statements still find
 * the table, as they wait for the same opening of the database and run in the order of the calls.
 */
const people = new People();
const save = (...records: FieldsOf<typeof columns>[]) => people.saveAll(records);
const names = async (criter: Parameters<typeof people.countBy>[0]) =>
  (await people.listAllBy({ criter, orderBy: { lastName: "asc" } })).param.content.map(({ lastName }) => lastName);

// Uses plain SQL because `deleteBy` refuses empty criteria.
beforeEach(async () => void (await people.execute(`delete from ${people.alias}`)));

it("stores fields in columns with underscores, and returns them by field name", async () => {
  expect(people.alias).toBe("t_people_20200101_3");
  // Empty text, false and 0 count as values and are stored; only the serial is dropped, so SQLite
  // assigns its own instead of 99.
  await save({ serial: 99, id: 7, userId: 12, lastName: "", isMuti: false, totalSize: 0 });
  const { param } = (await people.select(`select user_id, is_muti from ${people.alias}`)) as { param: object[] };
  expect(param).toEqual([{ userId: "12", isMuti: 0 }]);
  const row = await people.getById("7");
  expect(row).toMatchObject({ id: 7, userId: "12", lastName: "", isMuti: 0, totalSize: 0 });
  expect(row?.serial).not.toBe(99);
});

it("keeps the stored value if an update has none", async () => {
  await save({ id: 1, lastName: "王", totalSize: 5 });
  const row = await people.getById(1);
  // Null and NaN are filtered out before the statement is built, so it sets only `user_id`. The
  // serial serves as the condition.
  await people.update({ serial: row!.serial, lastName: null, totalSize: Number.NaN, userId: "u" });
  expect(await people.getById(1)).toEqual({ ...row, userId: "u" });
});

it("finds rows by all fields of the criteria", async () => {
  await save({ id: 1, lastName: "a", userId: "u" }, { id: 2, lastName: "b", userId: "u" }, { id: 3, lastName: "c" });
  expect(await names({ userId: "u" })).toEqual(["a", "b"]);
  // Conditions are joined with "and": row 3 is in the list but has no user, so only row 2 is left.
  expect(await names({ userId: "u", id: [2, 3] })).toEqual(["b"]);
  // An undefined value searches for an empty column, it doesn't skip the field.
  expect(await names({ userId: undefined })).toEqual(["c"]);
  expect(await people.countBy({ id: [1] })).toBe(1);
  await people.deleteBy({ userId: "u" });
  expect(await people.count()).toBe(1);
});

it("returns pages, whose numbers start at 1", async () => {
  await save(...["a", "b", "c", "d"].map((lastName, id) => ({ id, lastName, userId: "u" })));
  const page = (number: number) => people.list({ criter: { userId: "u" }, orderBy: { lastName: "desc" }, page: number, pageSize: 2 });
  expect(await page(1)).toMatchObject({
    success: true,
    param: { content: [{ lastName: "d" }, { lastName: "c" }], totalElements: 4, last: false },
  });
  // Page 2 starts at offset 2 and holds 2 rows, which reaches the total of 4; page 1 reaches only
  // 2.
  expect((await page(2)).param.last).toBe(true);
});

it("never runs values or unknown fields as SQL", async () => {
  const nasty = `'; drop table ${people.alias}; --`;
  await save({ id: 1, lastName: nasty });
  expect(await names({ lastName: nasty })).toEqual([nasty]);
  // Pasted into a condition, this name would be valid SQL that matches more than one id, so it has
  // to fail as an unknown column.
  const foreign = { "id = 1 or id": 1 } as FieldsOf<typeof columns>;
  expect(await people.save(foreign)).toMatchObject({ success: false });
  expect(await people.deleteBy(foreign as object)).toMatchObject({ success: false });
  expect(await people.deleteBy({})).toMatchObject({ success: false });
  expect(await people.count()).toBe(1);
});

it("returns an empty result for a failed query", async () => {
  // The unknown field throws while the statement is built, whereas the incomplete query at the end
  // is rejected by SQLite itself.
  const unknown = { nickName: "a" } as object;
  expect(await people.listAllBy({ criter: unknown })).toEqual({ success: false, param: { content: [], totalElements: 0, last: true } });
  expect(await people.getBy(unknown)).toBeNull();
  expect(await people.countBy(unknown)).toBe(0);
  expect(await people.select("select from")).toMatchObject({ success: false });
});
