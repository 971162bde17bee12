import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { globalFont } from "@/common/globalFont";
import { GlobalNotification } from "@/common/GlobalNotification";
import { retryAll } from "@/common/retryAll";
import { screenName, type ScreenName } from "@/common/screenName";
import { tabModel, type TabDescriptor } from "@/common/tabModel";
import type { MaybeSignedIn } from "@/common/User";
import { afterPaint } from "@/native/afterPaint";
import { appState } from "@/native/appState";
import { hotUpdate } from "@/native/build/hotUpdate";
import { ImModule } from "@/native/chat/ImModule";
import { DeviceModule } from "@/native/DeviceModule";
import { objectStorage } from "@/native/files/objectStorage";
import { GrowingIO } from "@/native/GrowingIO";
import { InitUtilsModule } from "@/native/InitUtilsModule";
import { LayoutModule } from "@/native/LayoutModule";
import { network } from "@/native/network";
import { PushModule } from "@/native/platform/PushModule";
import { UMShareModule } from "@/native/sharing/UMShareModule";
import { whenIdle } from "@/native/whenIdle";
import { navigation } from "@/navigation/navigation";
import { growingIo } from "@/navigation/pageTracking";
import { screenToOpen } from "@/navigation/screenToOpen";
import { api } from "@/net/api";
import { onSignedOut } from "@/net/http";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { actions, store } from "@/store";
import { globalActions } from "@/store/globalActions";
import type { Root } from "@/store/slices/app";
import { loadEnterpriseSettings, restoreSettings } from "./enterpriseSettings";
import { GestureLock } from "./GestureLock";
import { followPlatform } from "./platformConnection";
import { handlePushes } from "./pushHandling";
import { reloadOnSignInElsewhere } from "./reloadOnSignInElsewhere";
import { preloadScreens, loadScreens } from "./screenTable";

const { appActions, userActions } = globalActions;

/** Phones, as brand and system version, whose own font breaks the layout. */
const PHONES_WITH_OWN_FONT = ["Xiaomi10"];

/** Shown before the app, like the sign-in form, but only to an adviser who has signed in and isn't approved yet. */
const reviewScreens = new Set<ScreenName | undefined>([screenName.USER_AUTHENTICATION, screenName.USER_AUTHENTICATION_RESULT]);

const drawer = {
  ...screenToOpen(screenName.DRAWER_LEFT, { store }),
  width: "80%",
  overlayColor: "rgba(0,0,0,0.6)",
};

/**
 * The application object: starts the phone's services, then leaves the choice of the first root to
 * the store and starts a root whenever `app.root` changes there.
 */
export class App {
  private currentRoot: Root | undefined;
  /** Counts the root starts: one that is no longer the latest is given up. */
  private starts = 0;
  private readonly gestureLock = new GestureLock();

  constructor() {
    void this.initSDK();
    void this.setGlobalFont();
    this.configIm();
    this.configEnvCtx();
    hotUpdate.configure({ ...env.codePush, commitId: env.commitId });
    GrowingIO.configure({ address: env.kro.baseService });
    objectStorage.configure({ endpoint: env.aliyun.endpoint, getToken: () => userStorage.getUserToken() });
    growingIo.GIORegisterScreenVisibilityListener();
    handlePushes({ refreshUser: () => void this.getUserInfo(), signOut: (notice) => void this.signOut(notice) });
    appState.onChange((state) => void this.gestureLock.handleAppStateChange(state));
    onSignedOut(() => void this.signOut("登录已失效，请重新登录"));
    network.onReconnect(retryAll);
    store.subscribe(() => this.onStoreUpdate());
    reloadOnSignInElsewhere(store);
    afterNextScreen(() => {
      followPlatform(store);
      preloadScreens();
    });
    navigation.onLaunched(() => this.currentRoot && void this.startApp(this.currentRoot));
    void store.dispatch(appActions.appInitialized());
  }

  /** Push and the native services start only once the adviser has accepted the privacy policy. */
  private async initSDK(): Promise<void> {
    UMShareModule.configUSharePlatforms({ ...env.share });
    DeviceModule.enableGIODataCollect();
    if ((await storage.get(global.USER_PRIVACY_POLICY)) !== true) return;
    InitUtilsModule.initSDK();
    PushModule.configUPush();
  }

  private async setGlobalFont(): Promise<void> {
    const [brand, version] = await Promise.all([DeviceModule.getBrand(), DeviceModule.getSystemVersion()]);
    if (PHONES_WITH_OWN_FONT.includes(brand + version)) globalFont.applyGlobal("Vani");
  }

  /** Passes the chat service's news on to the screens. The first ones come before its sign-in has been announced. */
  private configIm(): void {
    ImModule.on("ConversationRefresh", () => GlobalNotification.updateImConversationRefreshListeners());
  }

  private configEnvCtx(): void {
    if (import.meta.env.PROD) Object.assign(console, { info() {}, log() {}, warn() {}, error() {} });
  }

  private onStoreUpdate(): void {
    const { app, user } = store.getState();
    // Whoever signed out, and whatever screens are open: nobody stays inside without a user.
    if (app.root === "after-login" && user.logoutSuccess) void store.dispatch(appActions.kickOff());
    if (!app.root || app.root === this.currentRoot) return;
    // What an adviser had open is out of sight at once, whatever the form still waits for.
    if (this.currentRoot === "after-login") navigation.closeAll();
    this.currentRoot = app.root;
    void this.startApp(app.root);
  }

  /** Gathers what the root needs, then starts it, unless another root has been asked for meanwhile. */
  private async startApp(root: Root): Promise<void> {
    this.starts += 1;
    const start = this.starts;
    // What can't be had now is asked for again where it is drawn.
    const screens = loadScreens(root === "login" ? "entrance" : "home").catch(() => {});
    // The adviser chooses an enterprise first. The platform that is asked for it mustn't get the token of one under review.
    if (root === "login" && env.isPlexa) await store.dispatch(userActions.logoutSuccess());
    const context = await configContext();
    const hasSettings = await restoreSettings(context.user);
    const waitsForSettings = root === "after-login" && !hasSettings;
    if (waitsForSettings) await loadEnterpriseSettings(context);
    const tabs = root === "after-login" ? await this.loadTabs(context) : undefined;
    const hasScreens = (await screens) !== undefined;
    if (start !== this.starts || !navigation.isLaunched()) return;
    // A build whose first screens can't be loaded doesn't work.
    if (root !== "splash" && hasScreens) void hotUpdate.notifyAppReady();
    // Until the new settings arrive, the stored ones apply. The sign-in and the advertisement need none.
    if (!waitsForSettings) afterNextScreen(() => void loadEnterpriseSettings(context));
    if (root === "splash") navigation.startSingleScreen(screenToOpen(screenName.SPLASH, { store, context }));
    if (root === "login") this.startLogin();
    if (root === "after-login") await this.startBaseApp(context, tabs);
    // An adviser under review may have tapped the notice of their approval.
    if (root !== "splash") await PushModule.openTappedNotice();
  }

  /** The enterprise's tabs; none when they can't be had, and the five default ones serve. */
  private async loadTabs(context: MaybeSignedIn): Promise<TabDescriptor[] | undefined> {
    try {
      // Already loaded with the home page.
      const { loadTabbar } = await import("@/home/screens");
      const tabs = await loadTabbar({ store, context });
      return tabs.length > 0 ? tabs : undefined;
    } catch {
      return undefined;
    }
  }

  private startLogin(): void {
    navigation.startSingleScreen(screenToOpen(env.isPlexa ? screenName.USER_ENTERPRISE_CODE : screenName.USER_LOGIN, { store }));
  }

  private async startBaseApp(context: MaybeSignedIn, tabs = tabModel.tabData(context, store)): Promise<void> {
    store.dispatch(actions.loadTabModalAction(tabs));
    store.dispatch(actions.switchTabAction({ index: 0 }));
    navigation.startTabs({ tabs: tabs.map(({ screen, passProps }) => ({ screen, props: passProps })), drawer });
    // What the tabs' own screens need comes first.
    void whenIdle()
      .then(() => import("./mainScreenTasks"))
      .then(({ startMainScreenTasks }) => startMainScreenTasks(context))
      .catch(() => {});
    await this.gestureLock.checkAtStart();
  }

  /** Ends a sign-in that the platform no longer accepts. The sign-in form gives the reason. */
  private async signOut(notice: string): Promise<void> {
    // The forms that need no sign-in stay open, with what has been typed.
    const isUnderReview = this.currentRoot === "login" && reviewScreens.has(navigation.frontScreen()?.name);
    if (isUnderReview) navigation.closeAll();
    await store.dispatch(userActions.logoutSuccess(notice));
    if (isUnderReview) await this.startApp("login");
  }

  /** Asks whether the adviser has been approved since; the answer signs in anew. */
  private async getUserInfo(): Promise<void> {
    const token = await userStorage.getUserToken();
    const { success, data } = await api.getMyInfo({ token });
    const isApproved = success && Number(data?.status) === enumType.independentAdviserStatus.SUCCESS;
    if (data && isApproved) await store.dispatch(userActions.loginSuccess(data));
  }
}

/** For what a screen can do without: runs the action once the one that opens next can be seen. */
function afterNextScreen(action: () => void): void {
  const stop = navigation.onVisibility({
    didAppear() {
      stop();
      afterPaint(action);
    },
  });
}

/** The screen's measures, and who is signed in. */
async function configContext(): Promise<MaybeSignedIn> {
  const { screenInfo } = global;
  screenInfo.height = await LayoutModule.getContentHeight();
  screenInfo.width = await LayoutModule.getWidth();
  screenInfo.hasNotchBar = await DeviceModule.isHasNotchBar();
  const [token, user] = await Promise.all([userStorage.getUserToken(), userStorage.getUser()]);
  return { token, user };
}
