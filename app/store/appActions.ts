import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import { imageCache } from "@/native/imageCache";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { loadAD } from "./pageDescription";
import { changeAppRoot, type Root } from "./slices/app";
import type { AppThunk } from "./store";

/** The advertisement cover that lies in the image cache, ready for the next start. */
export interface SplashRecord {
  uri?: string;
  cache?: boolean;
  /** The cover before it. */
  lastUri?: string;
}

export const appActions = {
  /** The first root. A cover is shown from the start after the one that fetched it, so the splash never waits. */
  appInitialized: (): AppThunk<Promise<void>> => async (dispatch) => {
    const [record, advertisement] = await Promise.all([
      storage.get(global.STORAGE_GLOBAL_SPLASH) as Promise<SplashRecord | null>,
      loadAD(),
    ]);
    const cover = coverAddress(advertisement);
    const isCached = record?.cache === true && record.uri !== undefined;
    if (cover && isCached && record.uri === cover) {
      dispatch(changeAppRoot("splash"));
      return;
    }
    if (cover) await cacheCover(cover, isCached ? record.uri : undefined);
    dispatch(changeAppRoot(await rootOfStoredUser()));
  },

  kickOff: (): AppThunk<Promise<void>> => async (dispatch) => {
    dispatch(changeAppRoot(await rootOfStoredUser()));
  },

  /** For a sign-in that has just stored its user. */
  login: (): AppThunk => (dispatch) => {
    dispatch(changeAppRoot("after-login"));
  },

  changeAppRoot,
};

function coverAddress({ constant, ad }: Awaited<ReturnType<typeof loadAD>>): string | undefined {
  return constant && ad ? constant.urlPrefix.assets + ad.cover : undefined;
}

async function cacheCover(uri: string, lastUri: string | undefined): Promise<void> {
  void imageCache.prefetch(uri);
  const record: SplashRecord = { uri, cache: true, ...(lastUri !== undefined && { lastUri }) };
  await storage.save(global.STORAGE_GLOBAL_SPLASH, record);
}

async function rootOfStoredUser(): Promise<Root> {
  const user = await userStorage.getUser();
  const mayEnter = Number(user?.identifiedAuth) === 1 && Number(user?.status) === enumType.independentAdviserStatus.SUCCESS;
  return mayEnter ? "after-login" : "login";
}
