/** What the address of a picture of the app's own ends with: its width and height. */
const SIZE = /#(\d+)x(\d+)$/;

/** A picture of the app's own has its place before it has come, so that nothing beside it jumps. Style sheets have the last word: to a width its height follows. */
export function placed<Given extends { src?: unknown }>(type: unknown, props: Given): Given {
  if (type !== "img" || typeof props.src !== "string") return props;
  const [, width, height] = SIZE.exec(props.src) ?? [];
  return width ? { width, height, ...props } : props;
}
