import { global } from "@/common/global";
import type { MaybeSignedIn, User } from "@/common/User";
import { api } from "@/net/api";
import { storeIntroduction } from "@/screens/account/Login/storeIntroduction";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { example } from "@sandbox/seed/examples";

/** Signs in the adviser with this mobile number. If somebody is already signed in with a valid token, returns them instead. */
export async function signIn(mobile: string = example.adviser.mobile): Promise<MaybeSignedIn> {
  const known = await userStorage.getUser();
  if (known && (await api.getMyInfo({ token: known.token })).success) return { token: known.token, user: known };

  const { data } = await api.login({ mobile, password: example.password });
  const user = (await storeIntroduction(data!)) as User;
  await userStorage.saveUser(user);
  await storage.save(global.USER_PRIVACY_POLICY, true);
  return { token: user.token, user };
}
