import { useSyncExternalStore } from "react";
import { onMinute } from "@/common/onMinute";

const currentMinute = () => Math.floor(Date.now() / 60_000);

/** Renders the component again each minute. Needed wherever a time shows as "3分钟前". */
export function useRenderEachMinute(): void {
  useSyncExternalStore(onMinute, currentMinute);
}
