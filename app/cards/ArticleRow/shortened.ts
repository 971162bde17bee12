/** A name that is as long or longer keeps so many characters. */
export const shortened = (name: string | undefined, length: number) =>
  name && name.length >= length ? `${name.slice(0, length)}...` : name;
