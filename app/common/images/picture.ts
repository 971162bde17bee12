/** The address of a picture in `img/`, by its path there. A build puts the picture's own address in the place of every call. */
export const picture = (name: string): string => `/img/${name}.svg`;
