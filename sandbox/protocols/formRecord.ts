type FormValue = string | FormValue[] | { [key: string]: FormValue };

/** Converts a form to a record. Repeated keys and "key[0]" become lists, "outer[inner]" becomes a nested record. */
export function formRecord(form: URLSearchParams): Record<string, unknown> {
  const record: Record<string, FormValue> = Object.create(null);
  for (const [name, value] of form) {
    const [, key = name, inner] = /^([^[]+)\[([^\]]*)\]$/.exec(name) ?? [];
    const old = record[key];
    if (inner === undefined) record[key] = old === undefined ? value : [...(Array.isArray(old) ? old : [old]), value];
    else if (/^\d*$/.test(inner)) record[key] = [...(Array.isArray(old) ? old : []), value];
    else record[key] = { ...(typeof old === "object" && !Array.isArray(old) ? old : {}), [inner]: value };
  }
  return { ...record };
}
