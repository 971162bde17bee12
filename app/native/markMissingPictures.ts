/** Sets `data-missing` on pictures that can't be loaded, so that `frame.css` can hide the browser's icon for broken pictures. */
export function markMissingPictures(): void {
  const mark = ({ type, target }: Event) => {
    if (target instanceof HTMLImageElement) target.toggleAttribute("data-missing", type === "error");
  };
  // These events don't bubble, so they have to be captured.
  for (const type of ["error", "load"]) document.addEventListener(type, mark, true);
}
