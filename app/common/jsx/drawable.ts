import { Fragment } from "react/jsx-runtime";

interface Props {
  children?: unknown;
}

/** What a record becomes within a longer text. */
const RECORD = "[object Object]";

function isOdd(child: unknown): boolean {
  if (typeof child === "string") return child.includes(RECORD);
  return typeof child === "object" && child !== null && child.constructor === Object && !("$$typeof" in child);
}

const shown = (child: unknown) => (!isOdd(child) ? child : typeof child === "string" ? child.replaceAll(RECORD, "-") : "-");

/**
 * What an HTML element or a fragment can draw of its children. Where the platform sends a record in the place of a
 * text, React would stop the whole screen: it counts as missing.
 */
export function drawable<Given extends Props>(type: unknown, props: Given): Given {
  if (typeof type !== "string" && type !== Fragment) return props;
  const { children } = props;
  if (Array.isArray(children)) return children.some(isOdd) ? { ...props, children: children.map(shown) } : props;
  return isOdd(children) ? { ...props, children: shown(children) } : props;
}
