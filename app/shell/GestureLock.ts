import { screenName } from "@/common/screenName";
import { detectUri } from "@/links/copiedArticle";
import { appState, type AppState } from "@/native/appState";
import { ImModule } from "@/native/chat/ImModule";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import { gestureType, HIDE_HOME_GESTURE_PASSWORD, isEnableGesture } from "@/storage/gestureLock";
import { storage } from "@/storage/storage";
import { store } from "@/store";

/** How long the app may lie in the background before it asks for the pattern. */
const LOCK_AFTER_MS = 5 * 60 * 1000;

/** What happens when the app leaves the front and comes back: the lock, else the look at the clipboard. */
export class GestureLock {
  private appState: AppState = appState.currentState;
  private leftAt = 0;

  async handleAppStateChange(state: AppState): Promise<void> {
    const before = this.appState;
    const timeAway = Date.now() - this.leftAt;
    this.appState = state;
    // Before anything is awaited: phones put a page to sleep that has left the front.
    if (state === "background") this.leftAt = Date.now();
    await switchIm(state);
    if (state !== "active" || store.getState().app.root !== "after-login") return;
    if (!(await isEnableGesture())) {
      if (before !== "active") detectUri();
    } else if (timeAway > LOCK_AFTER_MS || timeAway < 0) {
      // Less than no time: somebody has set the phone's clock back.
      startGesture();
    }
  }

  /** Closing the app and opening it again must not walk past the lock; a sign-in just made skips it once. */
  async checkAtStart(): Promise<void> {
    const skip = await storage.get(HIDE_HOME_GESTURE_PASSWORD);
    if (skip) await storage.delete(HIDE_HOME_GESTURE_PASSWORD);
    else if (await isEnableGesture()) startGesture();
  }
}

async function switchIm(state: AppState): Promise<void> {
  try {
    await (state === "active" ? ImModule.appEnterForeground() : ImModule.appEnterBackground());
  } catch {
    // The chat finds its way back by itself.
  }
}

/** Covers the app, and what push messages open meanwhile, until the pattern is drawn. */
function startGesture(): void {
  // Nothing but the lock stays in front.
  if (navigation.frontScreen()?.style.staysInFront) return;
  const lock = { store, type: gestureType.VERIFY, showType: "show-dismiss", screenName: screenName.USER_GESTURE_PASSWORD_VERIFY } as const;
  navigation.showModal({ ...screenToOpen(screenName.USER_GESTURE_PASSWORD_EDIT, lock), style: { staysInFront: true } });
}
