/** The kinds of products with words in their names. The first match counts. */
export type KindsByName<Kind> = readonly (readonly [words: RegExp, kind: Kind])[];

/** Recognises the kind of a product by its name. */
export function kindByName<Kind>(kinds: KindsByName<Kind>, name: string): Kind {
  const match = kinds.find(([words]) => words.test(name));
  if (!match) throw new Error(`The kind of "${name}" is unknown. Add a word of its name to the kinds of products.`);
  return match[1];
}
