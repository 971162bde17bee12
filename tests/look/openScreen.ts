import { Provider } from "react-redux";
import { applyTheme } from "@/common/applyTheme";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import { screenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import "@/components/antdTheme";
import { ImModule } from "@/native/chat/ImModule";
import { connectPlatform } from "@/native/platform/platformStream";
import { launch } from "@/navigation/launch";
import { navigation } from "@/navigation/navigation";
import type { Navigator } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { api } from "@/net/api";
import { registerScreens } from "@/shell/registerScreens";
import { loadScreens } from "@/shell/screenTable";
import { storage } from "@/storage/storage";
import { actions, store } from "@/store";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";
import { loadExamples } from "./examples";
import { saveCoursesFor } from "./saveCourses";
import { signIn } from "./signIn";

applyTheme();
registerScreens(store, Provider);
launch(document.getElementById("app")!);

const context = await signIn();
// Marks the adviser's medals as announced. Otherwise, the dialog for a new one would cover the talent board.
await storage.save(global.STORAGE_GLOBAL_RANK_ACHIEVEMENT, (await api.getRankTotal()).param);
await refreshAppsConfig(context);
const tabs = tabModel.tabData(context, store);
store.dispatch(actions.loadTabModalAction(tabs));

// Loads the chats, which get their data over a separate connection.
connectPlatform({ address: env.kro.baseService, token: context.token! });
const chatsAreKnown = new Promise<void>((done) => void ImModule.on("ConversationRefresh", done));
await (await import("@/shell/mainScreenTasks")).signInToIm(context.user!);
await chatsAreKnown;

// Loads the code of all screens now, so that the benchmark doesn't measure it.
await Promise.all((Object.keys(screenAreas) as ScreenArea[]).map((area) => loadScreens(area)));

export const screens = await loadExamples();

/** The navigator of an empty screen, above which the benchmark opens others. It is registered with a name that no screen uses. */
let base: Navigator | undefined;

function Base({ navigator }: ScreenProps): null {
  base = navigator;
  return null;
}

navigation.register(screenName.USER_GESTURE_PASSWORD_VERIFY, Base, store, Provider);

/** Opens a screen above an empty one. Returns the time until its first frame, in milliseconds. */
export async function pushScreen(name: string): Promise<number> {
  if (!base) {
    navigation.startSingleScreen({ screen: screenName.USER_GESTURE_PASSWORD_VERIFY });
    await rest();
  }
  const start = performance.now();
  base!.push(toOpen(name));
  await painted();
  const time = performance.now() - start;
  await rest();
  return time;
}

export async function popScreen(): Promise<void> {
  base!.pop();
  await rest();
}

const painted = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));

const rest = () => new Promise<void>((done) => void navigation.afterTransition(done));

function toOpen(name: string) {
  const { screen, params } = screens.find((example) => example.name === name)!;
  return { screen, props: { screenName: screen, showType: "push-pop", store, context, ...params } };
}

/** Replaces the open screen by the example with this name. Screens that are tabs open with the tab bar. */
export async function openScreen(name: string): Promise<void> {
  await saveCoursesFor(name);
  const tab = tabs.find(({ screen }) => screen === name);
  if (tab) navigation.startTabs({ tabs: [{ screen: tab.screen, props: tab.passProps }] });
  else navigation.startSingleScreen(toOpen(name));
  if (name === screenName.DRAWER_LEFT) void painted().then(fillDrawer);
}

/** Adds options to the drawer, which is empty until a screen does so. */
function fillDrawer(): void {
  const options = ["全部客户", "已投客户", "营销线索客户"].map((title) => ({ title }));
  GlobalNotification.updateLeftDrawerOptionsListeners({ title: "客户分类", options, current: { index: 0 } });
}
