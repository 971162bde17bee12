import { Provider } from "react-redux";
import { applyTheme } from "@/common/applyTheme";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { screenAreas, type ScreenArea } from "@/common/screenAreas";
import { screenName, type ScreenName } from "@/common/screenName";
import { tabModel } from "@/common/tabModel";
import type { SignInContext, User } from "@/common/User";
import { launch } from "@/navigation/launch";
import { navigation } from "@/navigation/navigation";
import type { Navigator } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { api } from "@/net/api";
import { registerScreens } from "@/shell/registerScreens";
import { loadScreens } from "@/shell/screenTable";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { actions, store } from "@/store";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";
import { example } from "@sandbox/seed/examples";

applyTheme();
registerScreens(store, Provider);
launch(document.getElementById("app")!);

const { adviser, password } = example;
const { data } = await api.login({ mobile: adviser.mobile, password });
const user = data as User;
const context: SignInContext = { token: user.token, user };
await userStorage.saveUser(user);
await storage.save(global.USER_PRIVACY_POLICY, true);
await refreshAppsConfig(context);
const tabs = tabModel.tabData(context, store);
store.dispatch(actions.loadTabModalAction(tabs));

const frame = document.getElementById("frame")!;
Object.assign(global.screenInfo, { width: frame.clientWidth, height: frame.clientHeight, hasNotchBar: false });

/** Every screen by name, with what its area says of it. */
const areas = await Promise.all((Object.keys(screenAreas) as ScreenArea[]).map((area) => loadScreens(area)));
const table = Object.assign({}, ...areas) as Record<ScreenName, { example: object; comingSoon?: true }>;

export const screens = Object.entries(table).map(([name, { comingSoon }]) => ({ name, isBuilt: !comingSoon }));

/** A root of nothing, whose navigator the measurements push and pop with. */
let base: Navigator | undefined;

function Base({ navigator }: ScreenProps): null {
  base = navigator;
  return null;
}

navigation.register(screenName.USER_GESTURE_PASSWORD_VERIFY, Base, store, Provider);

/** Pushes the screen above the root and answers after how many milliseconds its first picture stood. */
export async function pushScreen(name: ScreenName): Promise<number> {
  if (!base) {
    navigation.startSingleScreen({ screen: screenName.USER_GESTURE_PASSWORD_VERIFY });
    await rest();
  }
  const start = performance.now();
  base!.push({ screen: name, props: propsOf(name) });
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

const propsOf = (name: ScreenName) => ({
  screenName: name,
  showType: "push-pop",
  store,
  context,
  ...table[name].example,
});

/** Opens the screen as the app would, on its example: a tab as a tab, any other pushed above one. */
export function openScreen(name: ScreenName): void {
  const tab = tabs.find(({ screen }) => screen === name);
  if (tab) navigation.startTabs({ tabs: [{ screen: name, props: tab.passProps }] });
  else navigation.startSingleScreen({ screen: name, props: propsOf(name) });
  if (name === screenName.DRAWER_LEFT) void painted().then(fillDrawer);
}

/** The drawer is empty until a screen puts its choices there. */
function fillDrawer(): void {
  const options = ["全部客户", "已投客户", "营销线索客户"].map((title) => ({ title }));
  GlobalNotification.updateLeftDrawerOptionsListeners({ title: "客户分类", options, current: { index: 0 } });
}
