import { files } from "@/native/files/files";
import { type CriteriaOf, type FieldsOf, type ModelTypes, Orm, definedFields } from "../database/Orm";
import type { StatementResult } from "../database/SQLite";
import type { Criteria } from "../database/TableSql";
import { runningStates, status } from "./status";

/** The first preparation of each table, by table name. It pauses the downloads that an earlier start has left behind. */
const preparations = new Map<string, Promise<void>>();

/** A table with one row for each download, identified by the fields of its `key`. */
export abstract class DownloadTable<Columns extends ModelTypes> extends Orm<Columns> {
  protected abstract key(record: FieldsOf<Columns>): CriteriaOf<Columns>;

  protected override async prepare(): Promise<void> {
    // After a reload, the previous page may still hold the lock of a file that it was downloading. When the lock is released, the
    // rows are checked again.
    const checkAgain = (path: string) => void files.whenUnused(path).then(() => this.pauseInterrupted());
    const preparation = preparations.get(this.alias) ?? this.pauseInterrupted(checkAgain);
    preparations.set(this.alias, preparation);
    await preparation;
  }

  /**
   * Pauses downloads that are marked as running, but whose tab has been closed. If a tab is still writing the file, calls
   * `onBusy` instead.
   */
  async pauseInterrupted(onBusy?: (path: string) => void): Promise<void> {
    const running = { downloadStatus: runningStates };
    const { param } = await this.listAllBy({ criter: running as CriteriaOf<Columns> });
    for (const { serial, path } of param.content as { serial: number; path: string | null }[]) {
      if (path && (await files.isBeingWritten(path))) onBusy?.(path);
      else await this.write(() => this.sql.update({ downloadStatus: status.stop }, { serial, ...running }));
    }
  }

  /** Updates the stored row, or inserts it if there is none. Both in one transaction, so that no key gets two rows. */
  saveOrUpdate(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => {
      const key = this.key(record) as Criteria;
      const fields = definedFields(record);
      return [this.sql.update(fields, key), this.sql.insertIfMissing(fields, key)];
    });
  }

  /** Updates the stored row. Does nothing if it has been deleted. */
  updateStored(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => this.sql.update(definedFields(record), this.key(record) as Criteria));
  }

  /** Returns null if no row matches. Rejects if the query fails. */
  async sumTotalSize(criteria: CriteriaOf<Columns>): Promise<number | null> {
    const { sql, values } = this.sql.select("sum(total_size) as total", criteria as Criteria);
    const result = await this.select(sql, values);
    if (!result.success) throw result.err;
    return result.param[0]?.total as number | null;
  }
}
