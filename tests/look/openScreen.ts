import { Provider } from "react-redux";
import { applyTheme } from "@/common/applyTheme";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { screenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import "@/components/antd.css";
import { ImModule } from "@/native/chat/ImModule";
import { connectPlatform } from "@/native/platform/platformStream";
import { launch } from "@/navigation/launch";
import { navigation } from "@/navigation/navigation";
import type { Navigator } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { api } from "@/net/api";
import { registerScreens } from "@/shell/registerScreens";
import { storage } from "@/storage/storage";
import { actions, store } from "@/store";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";
import { allExamples } from "./examples";
import { saveCoursesFor } from "./saveCourses";
import { signIn } from "./signIn";

applyTheme();
registerScreens(store, Provider);
launch(document.getElementById("app")!);

const context = await signIn();
// Else it would be announced above the talent board.
await storage.save(global.STORAGE_GLOBAL_RANK_ACHIEVEMENT, (await api.getRankTotal()).param);
await refreshAppsConfig(context);
const tabs = tabModel.tabData(context, store);
store.dispatch(actions.loadTabModalAction(tabs));

// What the chats show comes over a connection of its own.
connectPlatform({ address: env.kro.baseService, token: context.token! });
const chatsAreKnown = new Promise<void>((done) => void ImModule.on("ConversationRefresh", done));
await (await import("@/shell/mainScreenTasks")).signInToIm(context.user!);
await chatsAreKnown;

const frame = document.getElementById("frame")!;
Object.assign(global.screenInfo, { width: frame.clientWidth, height: frame.clientHeight, hasNotchBar: false });

export const screens = await allExamples();

/** A root of nothing, whose navigator the measurements push and pop with. */
let base: Navigator | undefined;

function Base({ navigator }: ScreenProps): null {
  base = navigator;
  return null;
}

navigation.register(screenName.USER_GESTURE_PASSWORD_VERIFY, Base, store, Provider);

/** Pushes the screen above the root and answers after how many milliseconds its first picture stood. */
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

/** Opens the screen as the app would, on its example: a tab as a tab, any other pushed above one. */
export async function openScreen(name: string): Promise<void> {
  await saveCoursesFor(name);
  const tab = tabs.find(({ screen }) => screen === name);
  if (tab) navigation.startTabs({ tabs: [{ screen: tab.screen, props: tab.passProps }] });
  else navigation.startSingleScreen(toOpen(name));
  if (name === screenName.DRAWER_LEFT) void painted().then(fillDrawer);
}

/** The drawer is empty until a screen puts its choices there. */
function fillDrawer(): void {
  const options = ["全部客户", "已投客户", "营销线索客户"].map((title) => ({ title }));
  GlobalNotification.updateLeftDrawerOptionsListeners({ title: "客户分类", options, current: { index: 0 } });
}
