/** The purpose of the expert picker: `NEW` creates a group with the partner of a single chat, `INVITE` adds members to a group. */
export const EXPERT_PICKER_TYPE = { NEW: 0, INVITE: 1 } as const;

export type ExpertPickerParams =
  | { type: typeof EXPERT_PICKER_TYPE.NEW; toIdentifier: string }
  | { type: typeof EXPERT_PICKER_TYPE.INVITE; groupId: string };
