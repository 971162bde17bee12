/** The optional parts of an adviser's posters. The server stores them as the bits of one number, `posterSet`. */
export const posterOption = { info: 1, detail: 2, card: 4, all: 7 } as const;

export type PosterOption = (typeof posterOption)[keyof typeof posterOption];

/** The page that the scannable code on a poster opens: the product's, or the adviser's business card. */
export type CodeTarget = "product" | "card";

/** Returns 0 for an adviser who has never chosen any options. Ignores bits that posters don't use. */
export const readPosterSet = (posterSet: unknown): number => Number(posterSet) & posterOption.all;

export const hasOption = (posterSet: number, option: PosterOption): boolean => (posterSet & option) === option;

export const withOption = (posterSet: number, option: PosterOption, isShown: boolean): number =>
  isShown ? posterSet | option : posterSet & ~option;

/**
 * Returns the page that the poster's only code opens. The product's page takes precedence over the adviser's card if the
 * product may be shared with customers.
 */
export function codeTarget(posterSet: number, advisorShareConfig: number | undefined): CodeTarget | undefined {
  if (hasOption(posterSet, posterOption.detail) && advisorShareConfig === 1) return "product";
  return hasOption(posterSet, posterOption.card) ? "card" : undefined;
}
