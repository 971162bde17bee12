const START = "custom-";

/** For a message that is made on the phone: nothing else in the list has such an id. */
export const customId = () => START + genID();

export const isCustomId = (id: unknown): boolean => String(id).startsWith(START);

/** Eight digits of chance and the time. */
function genID(): string {
  const chance = Math.random().toFixed(10).slice(3, 11);
  return Number(`${chance}${Date.now()}`).toString(36);
}
