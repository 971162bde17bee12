import { Fragment } from "react/jsx-runtime";

interface Props {
  children?: unknown;
}

/** The text that results when a record is inserted into a string. */
const RECORD = "[object Object]";

function containsRecord(child: unknown): boolean {
  if (typeof child === "string") return child.includes(RECORD);
  return typeof child === "object" && child !== null && child.constructor === Object && !("$$typeof" in child);
}

const shown = (child: unknown) => (!containsRecord(child) ? child : typeof child === "string" ? child.replaceAll(RECORD, "-") : "-");

/**
 * Replaces records among the children of an HTML element or a fragment with "-". If the platform sends a record in place of
 * a text, React would otherwise remove the whole screen.
 */
export function withoutRecords<Given extends Props>(type: unknown, props: Given): Given {
  if (typeof type !== "string" && type !== Fragment) return props;
  const { children } = props;
  if (Array.isArray(children)) return children.some(containsRecord) ? { ...props, children: children.map(shown) } : props;
  return containsRecord(children) ? { ...props, children: shown(children) } : props;
}
