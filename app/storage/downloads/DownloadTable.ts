import { files } from "@/native/files/files";
import { type CriteriaOf, type FieldsOf, type ModelTypes, Orm, present } from "../database/Orm";
import type { StatementResult } from "../database/SQLite";
import type { Criteria } from "../database/TableSql";
import { runningStates, status } from "./status";

/** By table name: the rows that an earlier start left behind are mended once. */
const mended = new Map<string, Promise<void>>();

/** A table with one row for each thing that is downloaded, found by the fields of its `key`. */
export abstract class DownloadTable<Columns extends ModelTypes> extends Orm<Columns> {
  protected abstract key(record: FieldsOf<Columns>): CriteriaOf<Columns>;

  protected override async prepare(): Promise<void> {
    // The lock of a page that was just reloaded can outlive it a little: so look again when it ends.
    const lookAgain = (path: string) => void files.whenUnused(path).then(() => this.pauseInterrupted());
    const mending = mended.get(this.alias) ?? this.pauseInterrupted(lookAgain);
    mended.set(this.alias, mending);
    await mending;
  }

  /** Transfers end with their tab. What still says that it runs is paused, unless a tab writes to its file. */
  async pauseInterrupted(onBusy?: (path: string) => void): Promise<void> {
    const running = { downloadStatus: runningStates };
    const { param } = await this.listAllBy({ criter: running as CriteriaOf<Columns> });
    for (const { serial, path } of param.content as { serial: number; path: string | null }[]) {
      if (path && (await files.isBeingWritten(path))) onBusy?.(path);
      else await this.write(() => this.sql.update({ downloadStatus: status.stop }, { serial, ...running }));
    }
  }

  /** Lays the record's fields over the stored row, or inserts it: in one go, so that no key gets two rows. */
  saveOrUpdate(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => {
      const key = this.key(record) as Criteria;
      const fields = present(record);
      return [this.sql.update(fields, key), this.sql.insertUnlessThere(fields, key)];
    });
  }

  /** The same for a row that may be gone: it then stays gone. */
  updateStored(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => this.sql.update(present(record), this.key(record) as Criteria));
  }

  /** Null when no row matches. Rejects when the query fails. */
  async sumTotalSize(criteria: CriteriaOf<Columns>): Promise<number | null> {
    const { sql, values } = this.sql.select("sum(total_size) as total", criteria as Criteria);
    const result = await this.select(sql, values);
    if (!result.success) throw result.err;
    return result.param[0]?.total as number | null;
  }
}
