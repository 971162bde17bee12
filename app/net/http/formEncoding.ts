/** How a list is written: its key once per element, or with each element's index in brackets. */
export type ListForm = "repeated" | "indexed";

/** Fields without a value are left out; the keys of inner records stand in brackets behind the outer key. */
export function formEncoding(record: object, lists: ListForm = "repeated"): string {
  return Object.entries(record)
    .flatMap(([key, value]) => pairs(key, value, lists))
    .join("&");
}

function pairs(key: string, value: unknown, lists: ListForm): string[] {
  if (value === undefined) return [];
  if (Array.isArray(value)) {
    return value.flatMap((element, index) => pairs(lists === "indexed" ? `${key}[${index}]` : key, element, lists));
  }
  if (typeof value === "object" && value !== null) {
    return Object.entries(value).flatMap(([inner, innerValue]) => pairs(`${key}[${inner}]`, innerValue, lists));
  }
  return [`${encode(key)}=${encode(String(value ?? ""))}`];
}

function encode(text: string): string {
  return encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}
