import { SQLite, type StatementResult } from "./SQLite";
import type { SqlValue, Statement } from "./Statement";
import { type Criteria, type Fields, type OrderBy, TableSql } from "./TableSql";

/** The SQL type of each column by field name, in the order of the columns. */
export type ModelTypes = Readonly<Record<string, string>>;

/** A stored row. Columns without a value are null. */
export type StoredRow<Columns extends ModelTypes> = {
  [Field in keyof Columns]: (Columns[Field] extends `varchar${string}` ? string : number) | null;
};

/** Values to write. SQLite converts numbers and texts to the type of the column. */
export type FieldsOf<Columns extends ModelTypes> = { [Field in keyof Columns]?: string | number | boolean | null };
/** Like `Criteria`, but only with the fields of one table. */
export type CriteriaOf<Columns extends ModelTypes> = {
  readonly [Field in keyof Columns]?: string | number | boolean | readonly (string | number)[] | null;
};

export interface OrmProps {
  database: SQLite;
  version: string;
  build: number;
  /** Called when the table is ready, or couldn't be created. */
  onStatusChange?(status: { success: boolean; param?: unknown; err?: unknown }): void;
}

/** A page of rows. `last` is true if no others follow. */
export interface OrmPage<Row> {
  success: boolean;
  param: { content: Row[]; totalElements: number; last: boolean };
}

interface ListQuery<Columns extends ModelTypes> {
  criter: CriteriaOf<Columns>;
  orderBy?: { readonly [Field in keyof Columns]?: "asc" | "desc" };
}

const baseColumns = { serial: "integer", id: "varchar(64)" } as const;

/** A table of the local database. Its methods return errors instead of rejecting. */
export class Orm<Columns extends ModelTypes = typeof baseColumns> {
  static alias = "t_orm";
  static baseProps: OrmProps = { database: new SQLite(), version: "20180718", build: 1 };
  static modelTypes: ModelTypes = baseColumns;

  readonly props: OrmProps;
  readonly database: SQLite;
  protected readonly sql: TableSql;

  constructor(props: Partial<OrmProps> = {}) {
    const { alias, baseProps, modelTypes } = this.constructor as typeof Orm;
    this.props = { ...baseProps, ...props };
    this.database = this.props.database;
    this.sql = new TableSql(`${alias}_${this.props.version}_${this.props.build}`, modelTypes);
    void this._create();
  }

  get alias(): string {
    return this.sql.name;
  }

  async _create(): Promise<void> {
    const { success } = await this.write(() => this.sql.create());
    if (success) await this.prepare();
    this.props.onStatusChange?.({ success, param: undefined, err: undefined });
  }

  /** Called after the table has been created, before its first use. */
  protected async prepare(): Promise<void> {}

  save(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => this.sql.insert(definedFields(record)));
  }

  saveAll(records: readonly FieldsOf<Columns>[]): Promise<StatementResult[]> {
    return Promise.all(records.map((record) => this.save(record)));
  }

  /** Changes the row with the record's `serial`. Fields without a value stay as they are. */
  update(record: FieldsOf<Columns>): Promise<StatementResult> {
    return this.write(() => this.sql.update(definedFields(record), { serial: (record as Fields).serial as number }));
  }

  getById(id: string | number): Promise<StoredRow<Columns> | null> {
    return this.getBy({ id: String(id) } as CriteriaOf<Columns>);
  }

  async getBy(criteria: CriteriaOf<Columns>): Promise<StoredRow<Columns> | null> {
    const rows = await this.read(() => this.sql.select("*", criteria as Criteria, {}, { size: 1, offset: 0 }));
    return rows?.[0] ?? null;
  }

  async listAll(): Promise<OrmPage<StoredRow<Columns>>> {
    return toSinglePage(await this.read(() => this.sql.select("*")));
  }

  async listAllBy({ criter, orderBy }: ListQuery<Columns>): Promise<OrmPage<StoredRow<Columns>>> {
    return toSinglePage(await this.read(() => this.sql.select("*", criter as Criteria, orderBy as OrderBy)));
  }

  /** Page numbers start at 1. */
  async list(query: Required<ListQuery<Columns>> & { page: number; pageSize: number }): Promise<OrmPage<StoredRow<Columns>>> {
    const { criter, orderBy, page, pageSize } = query;
    const offset = (page - 1) * pageSize;
    const [rows, totalElements] = await Promise.all([
      this.read(() => this.sql.select("*", criter as Criteria, orderBy as OrderBy, { size: pageSize, offset })),
      this.countBy(criter),
    ]);
    const content = rows ?? [];
    return { success: rows !== undefined, param: { content, totalElements, last: !rows || offset + content.length >= totalElements } };
  }

  count(): Promise<number> {
    return this.#count(() => this.sql.select("count(*) as count"));
  }

  countBy(criteria: CriteriaOf<Columns>): Promise<number> {
    return this.#count(() => this.sql.select("count(*) as count", criteria as Criteria));
  }

  deleteBy(criteria: CriteriaOf<Columns>): Promise<StatementResult> {
    return this.write(() => this.sql.delete(criteria as Criteria));
  }

  toQuery(criteria: CriteriaOf<Columns>): Statement {
    return this.sql.conditions(criteria as Criteria);
  }

  toConditions(field: keyof Columns & string, value: CriteriaOf<Columns>[string]): Statement {
    return this.sql.condition(field, value);
  }

  select(sql: string, values?: SqlValue[]) {
    return this.database.select(sql, values);
  }

  execute(sql: string, values?: SqlValue[]) {
    return this.database.execute(sql, values);
  }

  /**
   * Runs the statements that `build` returns. If `build` throws because of an unknown field, returns the error like that
   * of a statement.
   */
  protected async write(build: () => Statement | readonly Statement[]): Promise<StatementResult> {
    try {
      return await this.database.executeAll([build()].flat());
    } catch (error) {
      return { success: false, error };
    }
  }

  /** Returns undefined if the query fails. */
  protected async read(build: () => Statement): Promise<StoredRow<Columns>[] | undefined> {
    try {
      const { sql, values } = build();
      const result = await this.select(sql, values);
      return result.success ? (result.param as StoredRow<Columns>[]) : undefined;
    } catch {
      return undefined;
    }
  }

  async #count(build: () => Statement): Promise<number> {
    const rows = (await this.read(build)) as { count: number }[] | undefined;
    return rows?.[0]?.count ?? 0;
  }
}

/** Leaves out `serial` and all fields without a value, so that a save never writes NULL. */
export function definedFields(record: Fields): Fields {
  const isPresent = (value: unknown) => value !== undefined && value !== null && !Number.isNaN(value);
  return Object.fromEntries(Object.entries(record).filter(([field, value]) => field !== "serial" && isPresent(value)));
}

function toSinglePage<Row>(rows: Row[] | undefined): OrmPage<Row> {
  const content = rows ?? [];
  return { success: rows !== undefined, param: { content, totalElements: content.length, last: true } };
}
