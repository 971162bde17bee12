/** Every server call by name. A new subject gets a file of its own in `calls/` and a line here. */
export const catalogue = {} as const;
