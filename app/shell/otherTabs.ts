import { global } from "@/common/global";
import { keyValueStore } from "@/native/keyValueStore";
import type { AppStore } from "@/store/store";

/**
 * The browser's tabs share what is stored. When an adviser signs in or out in one of them, the others start anew, or they
 * would go on with the wrong adviser or none. Forms before the sign-in stay after a mere sign-out.
 */
export function followOtherTabs(store: AppStore): void {
  keyValueStore.onChangedElsewhere((key, before, after) => {
    if (!key.endsWith(global.STORAGE_GLOBAL_CONTEXT) || tokenOf(before) === tokenOf(after)) return;
    if (after || store.getState().app.root === "after-login") location.reload();
  });
}

const tokenOf = (user: string | null) => (user ? (JSON.parse(user) as { token?: string }).token : undefined);
