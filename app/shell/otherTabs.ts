import { global } from "@/common/global";
import { keyValueStore } from "@/native/keyValueStore";
import type { AppStore } from "@/store/store";

/**
 * The browser's tabs share what is stored. When an adviser signs out or in at one of them, another that is
 * still inside starts anew, or it would go on with the wrong adviser or none.
 */
export function followOtherTabs(store: AppStore): void {
  keyValueStore.onChangedElsewhere((key, before, after) => {
    if (!key.endsWith(global.STORAGE_GLOBAL_CONTEXT) || tokenOf(before) === tokenOf(after)) return;
    if (store.getState().app.root === "after-login") location.reload();
  });
}

const tokenOf = (user: string | null) => (user ? (JSON.parse(user) as { token?: string }).token : undefined);
