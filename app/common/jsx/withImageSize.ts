/** Matches the size in the address of one of the app's own pictures: "add.svg#24x24". */
const SIZE = /#(\d+)x(\d+)$/;

/**
 * Adds width and height to the app's own pictures, so that nothing moves when a picture has loaded. Style sheets can
 * override both. If a style sheet sets only the width, the height is adjusted.
 */
export function withImageSize<Given extends { src?: unknown }>(type: unknown, props: Given): Given {
  if (type !== "img" || typeof props.src !== "string") return props;
  const [, width, height] = SIZE.exec(props.src) ?? [];
  return width ? { width, height, ...props } : props;
}
