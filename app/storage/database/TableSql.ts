/*
 * Turns the field names and values of one table into SQL text with placeholders and a list of
 * values to bind. It runs nothing itself; callers pass the finished statement to the database.
 * Written fields go through `assignments` and searched ones through `conditions`, and both rely on
 * `column` for names and `bound` for values. Values are bound by position, so their order has to
 * follow the question marks in the text.
 */
import { toNameUnderLine } from "@/common/displayText/names";
import type { Statement } from "./Statement";

export type Value = string | number | boolean;
/** The values to search for: one value, a list of possible values, or null for an empty column. Rows must match all fields. */
export type Criteria = Readonly<Record<string, Value | readonly Value[] | null | undefined>>;
export type OrderBy = Readonly<Record<string, "asc" | "desc">>;
/** Values by field name. Fields that the table doesn't have make the statement fail. */
export type Fields = Readonly<Record<string, unknown>>;

/**
 * Creates the SQL statements of a table. Records from outside are safe here: their values are bound, and unknown field
 * names throw an error.
 */
export class TableSql {
  readonly name: string;
  readonly columns: Readonly<Record<string, string>>;

  constructor(name: string, columns: Readonly<Record<string, string>>) {
    this.name = name;
    this.columns = columns;
  }

  create(): Statement {
    // A field `userId` of type `varchar(64)` becomes `user_id varchar(64)`. Types and the table
    // name enter the text as they are, so they must be constants of the code.
    const columns = Object.entries(this.columns).map(([field, type]) => `${this.column(field)} ${type}`);
    return { sql: `create table if not exists ${this.name} (${columns.join(", ")})`, values: [] };
  }

  insert(fields: Fields): Statement {
    const { names, placeholders, values } = this.assignments(fields);
    return { sql: `insert into ${this.name} (${names.join(", ")}) values (${placeholders.join(", ")})`, values };
  }

  /**
   * Checks and inserts in a single statement, so no other write can come between the two. The
   * criteria must name at least one field.
   */
  insertIfMissing(fields: Fields, criteria: Criteria): Statement {
    const { names, placeholders, values } = this.assignments(fields);
    const existing = this.select("1", criteria);
    return {
      sql: `insert into ${this.name} (${names.join(", ")}) select ${placeholders.join(", ")} where not exists (${existing.sql})`,
      values: [...values, ...existing.values],
    };
  }

  /**
   * Needs at least one field to set, as SQL has no empty `set` list.
   */
  update(fields: Fields, criteria: Criteria): Statement {
    const { names, values } = this.assignments(fields);
    const where = this.where(criteria);
    return {
      sql: `update ${this.name} set ${names.map((name) => `${name} = ?`).join(", ")}${where.sql}`,
      values: [...values, ...where.values],
    };
  }

  delete(criteria: Criteria): Statement {
    const where = this.where(criteria);
    return { sql: `delete from ${this.name}${where.sql}`, values: where.values };
  }

  /** `expression` is SQL, such as "*" or "count(*)". */
  select(expression: string, criteria?: Criteria, orderBy: OrderBy = {}, page?: { size: number; offset: number }): Statement {
    // Leaving out the criteria selects the whole table, but an empty object throws in `where`.
    const where = criteria ? this.where(criteria) : { sql: "", values: [] };
    // Any direction other than "desc" becomes "asc", so no other text can get into the statement.
    const terms = Object.entries(orderBy).map(([field, direction]) => `${this.column(field)} ${direction === "desc" ? "desc" : "asc"}`);
    const order = terms.length > 0 ? ` order by ${terms.join(", ")}` : "";
    const limit = page ? " limit ? offset ?" : "";
    return {
      sql: `select ${expression} from ${this.name}${where.sql}${order}${limit}`,
      values: page ? [...where.values, page.size, page.offset] : where.values,
    };
  }

  conditions(criteria: Criteria): Statement {
    const parts = Object.entries(criteria).map(([field, value]) => this.condition(field, value));
    return { sql: parts.map(({ sql }) => sql).join(" and "), values: parts.flatMap(({ values }) => values) };
  }

  condition(field: string, value: Criteria[string]): Statement {
    const column = this.column(field);
    // In SQL, `= null` is true for no row, so an empty column needs `is null`.
    if (value === null || value === undefined) return { sql: `${column} is null`, values: [] };
    if (typeof value !== "object") return { sql: `${column} = ?`, values: [bound(value)] };
    // Two values give `in (?, ?)`. An empty list gives `in ()`, which SQLite accepts and which
    // matches nothing.
    return { sql: `${column} in (${value.map(() => "?").join(", ")})`, values: value.map(bound) };
  }

  column(field: string): string {
    // Looks at own properties only, so that inherited names such as `toString` are refused too.
    if (!Object.hasOwn(this.columns, field)) throw new Error(`${this.name} has no column for ${field}`);
    return toNameUnderLine(field);
  }

  private where(criteria: Criteria): Statement {
    const { sql, values } = this.conditions(criteria);
    // Without this check, empty criteria would match every row.
    if (!sql) throw new Error("Criteria name at least one field");
    return { sql: ` where ${sql}`, values };
  }

  private assignments(fields: Fields) {
    const names = Object.keys(fields).map((field) => this.column(field));
    // Keys and values of an object come in the same order, so each value lands in the column of
    // its field.
    return { names, placeholders: names.map(() => "?"), values: Object.values(fields).map(bound) };
  }
}

function bound(value: unknown): string | number | null {
  // SQLite has no boolean type, so true is stored and searched as 1 and false as 0.
  if (typeof value === "boolean") return value ? 1 : 0;
  if (typeof value === "string" || typeof value === "number") return value;
  if (value === null || value === undefined) return null;
  throw new Error("A column holds a text, a number or a yes or no");
}
