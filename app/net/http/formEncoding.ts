/** The encoding of a list. "repeated" results in `ids=1&ids=2`, "indexed" in `ids[0]=1&ids[1]=2`. */
export type ListForm = "repeated" | "indexed";

/** Encodes a record as a query. Undefined fields are left out. A field of a nested record gets a key such as `outer[inner]`. */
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
