/** Marks pictures that couldn't be had, for as long as that is so. Where they have a place, browsers would put a sign of their own into it. */
export function markMissingPictures(): void {
  const mark = ({ type, target }: Event) => {
    if (target instanceof HTMLImageElement) target.toggleAttribute("data-missing", type === "error");
  };
  // Neither event rises from the picture.
  for (const type of ["error", "load"]) document.addEventListener(type, mark, true);
}
