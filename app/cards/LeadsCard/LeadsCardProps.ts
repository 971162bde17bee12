import type { Ref } from "react";

export interface LeadsCardHandle {
  /** Reloads what the card shows. */
  userUpdate(): Promise<unknown>;
}

export interface LeadsCardProps {
  ref?: Ref<LeadsCardHandle>;
  /** Whether the details are unfolded. Later changes fold or unfold them, too. */
  expandBusinessCard?: boolean;
  toast?: (text: string) => void;
}

export const FAILURE = "接口访问出错";
