const addresses = import.meta.glob<string>("/img/**/*.svg", { query: "?url", import: "default", eager: true });

/** The address of a picture in `img/`, by its path there. */
export const picture = (name: string): string => addresses[`/img/${name}.svg`]!;
