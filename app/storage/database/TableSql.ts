import { toNameUnderLine } from "@/common/displayText/names";
import type { Statement } from "./Statement";

export type Value = string | number | boolean;
/** What a column must hold: the value, one of a list, or nothing. All fields of the record must hold. */
export type Criteria = Readonly<Record<string, Value | readonly Value[] | null | undefined>>;
export type OrderBy = Readonly<Record<string, "asc" | "desc">>;
/** Values of any kind by field name; what isn't a column of the table makes the statement fail. */
export type Fields = Readonly<Record<string, unknown>>;

/**
 * The statements of one table. Every value is bound. Names come from the table's description alone: a
 * field that it lacks throws before it gets near a statement.
 */
export class TableSql {
  readonly name: string;
  readonly columns: Readonly<Record<string, string>>;

  constructor(name: string, columns: Readonly<Record<string, string>>) {
    this.name = name;
    this.columns = columns;
  }

  create(): Statement {
    const columns = Object.entries(this.columns).map(([field, type]) => `${this.column(field)} ${type}`);
    return { sql: `create table if not exists ${this.name} (${columns.join(", ")})`, values: [] };
  }

  insert(fields: Fields): Statement {
    const { names, marks, values } = this.assignments(fields);
    return { sql: `insert into ${this.name} (${names.join(", ")}) values (${marks.join(", ")})`, values };
  }

  insertUnlessThere(fields: Fields, criteria: Criteria): Statement {
    const { names, marks, values } = this.assignments(fields);
    const there = this.select("1", criteria);
    return {
      sql: `insert into ${this.name} (${names.join(", ")}) select ${marks.join(", ")} where not exists (${there.sql})`,
      values: [...values, ...there.values],
    };
  }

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

  /** `what` is SQL: "*", a count or a sum. */
  select(what: string, criteria?: Criteria, orderBy: OrderBy = {}, page?: { size: number; offset: number }): Statement {
    const where = criteria ? this.where(criteria) : { sql: "", values: [] };
    const terms = Object.entries(orderBy).map(([field, direction]) => `${this.column(field)} ${direction === "desc" ? "desc" : "asc"}`);
    const order = terms.length > 0 ? ` order by ${terms.join(", ")}` : "";
    const limit = page ? " limit ? offset ?" : "";
    return {
      sql: `select ${what} from ${this.name}${where.sql}${order}${limit}`,
      values: page ? [...where.values, page.size, page.offset] : where.values,
    };
  }

  conditions(criteria: Criteria): Statement {
    const parts = Object.entries(criteria).map(([field, value]) => this.condition(field, value));
    return { sql: parts.map(({ sql }) => sql).join(" and "), values: parts.flatMap(({ values }) => values) };
  }

  condition(field: string, value: Criteria[string]): Statement {
    const column = this.column(field);
    if (value === null || value === undefined) return { sql: `${column} is null`, values: [] };
    if (typeof value !== "object") return { sql: `${column} = ?`, values: [bound(value)] };
    return { sql: `${column} in (${value.map(() => "?").join(", ")})`, values: value.map(bound) };
  }

  column(field: string): string {
    if (!Object.hasOwn(this.columns, field)) throw new Error(`${this.name} has no column for ${field}`);
    return toNameUnderLine(field);
  }

  private where(criteria: Criteria): Statement {
    const { sql, values } = this.conditions(criteria);
    // Without this, a forgotten criterion would reach every row.
    if (!sql) throw new Error("Criteria name at least one field");
    return { sql: ` where ${sql}`, values };
  }

  private assignments(fields: Fields) {
    const names = Object.keys(fields).map((field) => this.column(field));
    return { names, marks: names.map(() => "?"), values: Object.values(fields).map(bound) };
  }
}

function bound(value: unknown): string | number | null {
  if (typeof value === "boolean") return value ? 1 : 0;
  if (typeof value === "string" || typeof value === "number") return value;
  if (value === null || value === undefined) return null;
  throw new Error("A column holds a text, a number or a yes or no");
}
