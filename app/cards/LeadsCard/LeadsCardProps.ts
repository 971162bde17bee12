import type { Ref } from "react";

export interface LeadsCardHandle {
  /** Reloads what the card shows. */
  userUpdate(): Promise<unknown>;
}

export interface LeadsCardProps {
  ref?: Ref<LeadsCardHandle>;
  /** Whether the details show. A later change opens or closes them, too. */
  expandBusinessCard?: boolean;
  toast?: (text: string) => void;
}

export const FAILURE = "接口访问出错";
