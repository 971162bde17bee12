const START = "custom-";

/** Returns an id for a row that is created on the phone. The prefix distinguishes it from the platform's ids. */
export const customId = () => START + genID();

export const isCustomId = (id: unknown): boolean => String(id).startsWith(START);

/** Combines eight random digits with the current time. */
function genID(): string {
  const chance = Math.random().toFixed(10).slice(3, 11);
  return Number(`${chance}${Date.now()}`).toString(36);
}
