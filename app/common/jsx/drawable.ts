interface Props {
  children?: unknown;
}

const isRecord = (child: unknown) => typeof child === "object" && child !== null && child.constructor === Object && !("$$typeof" in child);

const textOf = (child: unknown) => (isRecord(child) ? "-" : child);

/**
 * What an HTML element can draw of its children. Where the platform sends a record in the place of a text, React
 * would stop the whole screen: it counts as missing.
 */
export function drawable<Given extends Props>(type: unknown, props: Given): Given {
  if (typeof type !== "string") return props;
  const { children } = props;
  const isWhole = Array.isArray(children) ? !children.some(isRecord) : !isRecord(children);
  return isWhole ? props : { ...props, children: Array.isArray(children) ? children.map(textOf) : textOf(children) };
}
