/** What experts are picked for: a new group with the partner of a single chat, or more people in a group. */
export const EXPERT_PICKER_TYPE = { NEW: 0, INVITE: 1 } as const;

export type ExpertPickerParams =
  | { type: typeof EXPERT_PICKER_TYPE.NEW; toIdentifier: string }
  | { type: typeof EXPERT_PICKER_TYPE.INVITE; groupId: string };
