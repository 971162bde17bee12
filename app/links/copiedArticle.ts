import { delay } from "@/common/delay";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { clipboard } from "@/native/clipboard";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store/store";

/** When the app comes to the front, the phone needs some time until the clipboard can be read. */
const CLIPBOARD_DELAY_MS = 2000;

const CHINESE_CHARACTER = /[一-鿿]/;

export const detectUri = () => delay(asyncDetectUri, CLIPBOARD_DELAY_MS);

/** If the adviser has copied the link of a WeChat article, offers once to open it in the forwarding assistant. */
export async function asyncDetectUri(): Promise<void> {
  if (!(await isSignedIn()) || global.currentVisibleName === screenName.USER_GESTURE_PASSWORD_EDIT) return;
  const [text, offered] = await Promise.all([clipboard.getString(), storage.get(global.STORAGE_GLOBAL_URI)]);
  // An open light box may contain unsaved input, so it isn't replaced. The next check offers the link.
  if (!isArticleLink(text) || text === offered || navigation.isLightBoxOpen()) return;
  void storage.trySave(global.STORAGE_GLOBAL_URI, text);
  navigation.showLightBox({
    ...screenToOpen(screenName.LEADS_HELPER_TRANSMIT_GUIDE, { uri: text, callback: () => void editArticle(text) }),
    backgroundColor: "rgba(0,0,0,0.6)",
    tapBackgroundToDismiss: true,
  });
}

export const isArticleLink = (text: string) => text.startsWith(global.VALID_WECHAT_URI_PREFIX) && !CHINESE_CHARACTER.test(text);

/** Returns true if an approved adviser is signed in. A token alone isn't enough, because advisers under review have one, too. */
async function isSignedIn(): Promise<boolean> {
  return store.getState().app.root === "after-login" && Boolean(await userStorage.getUserToken());
}

async function editArticle(uri: string): Promise<void> {
  if (!(await isSignedIn())) return;
  const user = await userStorage.getUser();
  navigation.dismissLightBox();
  // Forgets that the link was offered. The next check offers it again if it is still in the clipboard.
  void storage.delete(global.STORAGE_GLOBAL_URI);
  const context = { user, token: user?.token ?? null };
  const editor = screenName.LEADS_HELPER_TRANSMIT_EDIT;
  navigation.showModal(screenToOpen(editor, { uri, context, showType: "show-dismiss", screenName: editor }));
}
