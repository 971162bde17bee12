/** Matches the width and height at the end of the address of one of the app's own pictures. */
const SIZE = /#(\d+)x(\d+)$/;

/**
 * Adds width and height to the app's own pictures, so that nothing moves when they have loaded. Style sheets can override
 * them. If they set only the width, the height follows.
 */
export function withImageSize<Given extends { src?: unknown }>(type: unknown, props: Given): Given {
  if (type !== "img" || typeof props.src !== "string") return props;
  const [, width, height] = SIZE.exec(props.src) ?? [];
  return width ? { width, height, ...props } : props;
}
