/** What experts are picked for: a new group with the partner of a single chat, or more people in a group. */
export const PICKER = { NEW: 0, INVITE: 1 } as const;

export type ExpertPickerParams = { type: typeof PICKER.NEW; toIdentifier: string } | { type: typeof PICKER.INVITE; groupId: string };
