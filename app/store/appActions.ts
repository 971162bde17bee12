import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { imageCache } from "@/native/pictures/imageCache";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { loadAD } from "./ConfigManager";
import { changeAppRoot, type Root } from "./slices/app";
import type { AppThunk } from "./store";

/** The advertisement picture that has been cached for the next start. */
export interface SplashRecord {
  uri?: string;
  cache?: boolean;
  /** The address of the previous picture. */
  lastUri?: string;
}

export const appActions = {
  /**
   * Chooses the first root. An advertisement is only shown if an earlier start has cached it, so that the splash screen
   * needn't wait for it.
   */
  appInitialized: (): AppThunk<Promise<void>> => async (dispatch) => {
    const [record, cover] = await Promise.all([storage.get<SplashRecord>(global.STORAGE_GLOBAL_SPLASH), coverAddress()]);
    const isCached = record?.cache === true && record.uri !== undefined;
    if (cover && isCached && record.uri === cover) {
      dispatch(changeAppRoot("splash"));
      return;
    }
    if (cover) void cacheCover(cover, isCached ? record.uri : undefined);
    dispatch(changeAppRoot(await rootOfStoredUser()));
  },

  kickOff: (): AppThunk<Promise<void>> => async (dispatch) => {
    dispatch(changeAppRoot(await rootOfStoredUser()));
  },

  /** Call this after the user has been stored. */
  login: (): AppThunk => (dispatch) => {
    dispatch(changeAppRoot("after-login"));
  },

  changeAppRoot,
};

async function coverAddress(): Promise<string | undefined> {
  try {
    const { constant, ad } = await loadAD();
    return ad && constant.urlPrefix.assets + ad.cover;
  } catch {
    // An incomplete configuration must not prevent the app from starting.
    return undefined;
  }
}

async function cacheCover(uri: string, lastUri: string | undefined): Promise<void> {
  if (!(await imageCache.prefetch(uri))) return;
  const record: SplashRecord = { uri, cache: true, ...(lastUri !== undefined && { lastUri }) };
  await storage.trySave(global.STORAGE_GLOBAL_SPLASH, record);
}

const rootOfStoredUser = async (): Promise<Root> => (mayEnter(await userStorage.getUser()) ? "after-login" : "login");

/** Returns false for an adviser who is still under review. */
export const mayEnter = (user: Partial<User> | null): boolean =>
  Number(user?.identifiedAuth) === 1 && Number(user?.status) === enumType.independentAdviserStatus.SUCCESS;
