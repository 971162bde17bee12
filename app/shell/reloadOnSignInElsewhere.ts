import { env } from "@/common/env";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { keyValueStore } from "@/native/keyValueStore";
import { physicalKey } from "@/storage/storage";
import { mayEnter } from "@/store/appActions";
import type { AppStore } from "@/store/store";

/**
 * Reloads this browser tab when an adviser signs in or out in another tab. All tabs share the stored data, so this tab would
 * otherwise continue with the wrong adviser or none. Sign-in forms are only reloaded after a sign-in.
 */
export function reloadOnSignInElsewhere(store: AppStore): void {
  keyValueStore.onChangedElsewhere((key, before, after) => {
    if (key !== physicalKey(global.STORAGE_GLOBAL_CONTEXT)) return;
    const [last, next] = [userIn(before), userIn(after)];
    if (last?.token === next?.token) return;
    // In the Plexa edition, reloading the forms would sign out an adviser under review, in the other tab too.
    const concernsForms = env.isPlexa ? mayEnter(next) : next;
    if (concernsForms || store.getState().app.root === "after-login") location.reload();
  });
}

const userIn = (text: string | null) => (text ? (JSON.parse(text) as User) : null);
