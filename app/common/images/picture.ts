/** Returns the address of a picture in `img/` by its path there. A build replaces each call with the address of the built picture. */
export const picture = (name: string): string => `/img/${name}.svg`;
