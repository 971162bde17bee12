/** What may stand on the adviser's posters. The server keeps one number for all of them, `posterSet`, with a bit for each. */
export const posterOption = { info: 1, detail: 2, card: 4, all: 7 } as const;

export type PosterOption = (typeof posterOption)[keyof typeof posterOption];

/** Whom the code on a poster leads to: the product, or the adviser's card. */
export type CodeTarget = "product" | "card";

/** An adviser who has never chosen has none; further bits are nothing to posters. */
export const readPosterSet = (posterSet: unknown): number => Number(posterSet) & posterOption.all;

export const isOn = (posterSet: number, option: PosterOption): boolean => (posterSet & option) === option;

export const withOption = (posterSet: number, option: PosterOption, isShown: boolean): number =>
  isShown ? posterSet | option : posterSet & ~option;

/** A poster has one code at most. That of a product which may not be sent to customers gives way to the card's. */
export function codeTarget(posterSet: number, advisorShareConfig: number | undefined): CodeTarget | undefined {
  if (isOn(posterSet, posterOption.detail) && advisorShareConfig === 1) return "product";
  return isOn(posterSet, posterOption.card) ? "card" : undefined;
}
