import { delay } from "@/common/delay";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { clipboard } from "@/native/clipboard";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store/store";

/** Time for the phone to hand over the clipboard after the app comes to the front. */
const CLIPBOARD_DELAY_MS = 2000;

const CHINESE_CHARACTER = /[一-鿿]/;

export const detectUri = () => delay(asyncDetectUri, CLIPBOARD_DELAY_MS);

/** Offers a WeChat article link that the adviser has copied to the forwarding assistant, once. */
export async function asyncDetectUri(): Promise<void> {
  if (!(await isSignedIn()) || global.currentVisibleName === screenName.USER_GESTURE_PASSWORD_EDIT) return;
  const [text, offered] = await Promise.all([clipboard.getString(), storage.get(global.STORAGE_GLOBAL_URI)]);
  // Another light box may hold what the adviser is typing. The offer is then made the next time.
  if (!isArticleLink(text) || text === offered || navigation.isLightBoxOpen()) return;
  void storage.trySave(global.STORAGE_GLOBAL_URI, text);
  navigation.showLightBox({
    ...screenToOpen(screenName.LEADS_HELPER_TRANSMIT_GUIDE, { uri: text, callback: () => void editArticle(text) }),
    backgroundColor: "rgba(0,0,0,0.6)",
    tapBackgroundToDismiss: true,
  });
}

export const isArticleLink = (text: string) => text.startsWith(global.VALID_WECHAT_URI_PREFIX) && !CHINESE_CHARACTER.test(text);

/** An adviser under review has a token too, but must not reach the screens behind the sign-in. */
async function isSignedIn(): Promise<boolean> {
  return store.getState().app.root === "after-login" && Boolean(await userStorage.getUserToken());
}

async function editArticle(uri: string): Promise<void> {
  if (!(await isSignedIn())) return;
  const user = await userStorage.getUser();
  navigation.dismissLightBox();
  // Copied again, the same link is offered again.
  void storage.delete(global.STORAGE_GLOBAL_URI);
  const context = { user, token: user?.token ?? null };
  const editor = screenName.LEADS_HELPER_TRANSMIT_EDIT;
  navigation.showModal(screenToOpen(editor, { uri, context, showType: "show-dismiss", screenName: editor }));
}
