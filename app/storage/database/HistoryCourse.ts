/*
 * Stores which courses a user has watched and reads them back, by key or in pages. Each method
 * describes its statement in a callback, which `write` or `read` builds and runs on one shared
 * connection. Errors therefore come back as values: `write` returns a failed result and `read`
 * returns undefined, which `list` turns into an unsuccessful empty page.
 */
import { historyTable as table } from "./historyTable";
import { SQLite, type StatementResult } from "./SQLite";
import type { Row, Statement } from "./Statement";
import type { Fields } from "./TableSql";

interface HistoryKey {
  userId: string | number;
  courseId: string | number;
}

export type HistoryRecord = HistoryKey & Fields;

interface HistoryPage {
  success: boolean;
  data: Row[];
  totalElements: number;
  last: boolean;
}

const database = new SQLite();

/** The courses that a user has watched, one row for each. */
export const HistoryCourse = {
  save(record: HistoryRecord): Promise<StatementResult> {
    // Without a serial, or with 0 or null, the field is left out so that SQLite assigns the next
    // number.
    const { serial, ...fields } = record;
    return write(() => table.insert(serial ? record : fields));
  },

  /** Overwrites all fields that the record has, even with null. */
  update(record: HistoryRecord): Promise<StatementResult> {
    return write(() => table.update(record, keyOf(record)));
  },

  deleteBy(key: HistoryKey): Promise<StatementResult> {
    return write(() => table.delete(keyOf(key)));
  },

  deleteByCourse({ userId, courseIds }: { userId: string | number; courseIds: readonly (string | number)[] }): Promise<StatementResult> {
    // The array becomes an `in (...)` condition, so one statement deletes all the courses, and an
    // empty list deletes none.
    return write(() => table.delete({ userId, courseId: courseIds }));
  },

  async getBy(key: HistoryKey): Promise<Row | undefined> {
    const result = await read(() => table.select("*", keyOf(key), {}, { size: 1, offset: 0 }));
    return result?.[0];
  },

  async saveOrUpdate(record: HistoryRecord): Promise<StatementResult> {
    const stored = await HistoryCourse.getBy(record);
    // The stored serial replaces the record's own, so the update writes the primary key back
    // unchanged.
    return stored ? HistoryCourse.update({ ...record, serial: stored.serial }) : HistoryCourse.save(record);
  },

  /** Returns a page of the list, sorted by `orderBy` in descending order. Page numbers start at 1. */
  async list(query: { userId: string | number; orderBy: string; pageNo: number; pageSize: number }): Promise<HistoryPage> {
    const { userId, orderBy, pageNo, pageSize } = query;
    const [rows, counted] = await Promise.all([
      read(() => table.select("*", { userId }, { [orderBy]: "desc" }, { size: pageSize, offset: (pageNo - 1) * pageSize })),
      read(() => table.select("count(*) as count", { userId })),
    ]);
    if (!rows) return { success: false, data: [], totalElements: 0, last: true };
    // With a size of 10, page 3 skips 20 rows. A page shorter than its size is the last one.
    return { success: true, data: rows, totalElements: Number(counted?.[0]?.count ?? 0), last: rows.length < pageSize };
  },
};

/**
 * Drops the record's other fields, since a row has to match every field of the criteria.
 */
const keyOf = ({ userId, courseId }: HistoryKey) => ({ userId, courseId });

/**
 * The statement is built inside the try block because an unknown field name already throws while
 * building.
 */
async function write(build: () => Statement): Promise<StatementResult> {
  try {
    return await database.executeAll([build()]);
  } catch (error) {
    return { success: false, error };
  }
}

async function read(build: () => Statement): Promise<Row[] | undefined> {
  try {
    const { sql, values } = build();
    const result = await database.select(sql, values);
    return result.success ? result.param : undefined;
  } catch {
    return undefined;
  }
}
