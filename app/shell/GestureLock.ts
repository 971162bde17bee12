import { screenName } from "@/common/screenName";
import { detectUri } from "@/links/copiedArticle";
import { appState, type AppState } from "@/native/appState";
import { ImModule } from "@/native/chat/ImModule";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";
import { gestureType, HIDE_HOME_GESTURE_PASSWORD, isEnableGesture } from "@/storage/gestureLock";
import { storage } from "@/storage/storage";
import { store } from "@/store";

/** The app asks for the unlock pattern if it was in the background for longer than this. */
const LOCK_AFTER_MS = 5 * 60 * 1000;

/**
 * Locks the app when it returns after some time in the background. If the adviser has no lock, offers to forward an article whose
 * link is in the clipboard.
 */
export class GestureLock {
  private appState: AppState = appState.currentState;
  private leftAt = 0;

  async handleAppStateChange(state: AppState): Promise<void> {
    const before = this.appState;
    const timeAway = Date.now() - this.leftAt;
    this.appState = state;
    // Must run before the first `await`, because phones suspend pages in the background.
    if (state === "background") this.leftAt = Date.now();
    await switchIm(state);
    if (state !== "active" || store.getState().app.root !== "after-login") return;
    if (!(await isEnableGesture())) {
      if (before !== "active") detectUri();
    } else if (timeAway > LOCK_AFTER_MS || timeAway < 0) {
      // The time is negative if the phone's clock has been set back.
      startGesture();
    }
  }

  /** Locks the app at its start, so that nobody can avoid the lock by restarting it. Skipped once after a sign-in. */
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
    // The chat reconnects by itself.
  }
}

/** Shows the lock. It also covers the screens that push messages open meanwhile. */
function startGesture(): void {
  // The lock is already shown. No other modal sets `staysInFront`.
  if (navigation.frontScreen()?.style.staysInFront) return;
  const lock = { store, type: gestureType.VERIFY, showType: "show-dismiss", screenName: screenName.USER_GESTURE_PASSWORD_VERIFY } as const;
  navigation.showModal({ ...screenToOpen(screenName.USER_GESTURE_PASSWORD_EDIT, lock), style: { staysInFront: true } });
}
