import { Provider } from "react-redux";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { retryAll } from "@/common/retryAll";
import { tabModel } from "@/common/tabModel";
import { ImModule } from "@/native/chat/ImModule";
import { cancelTopLayers } from "@/native/dialogs/topLayers";
import { network } from "@/native/network";
import { imageCache } from "@/native/pictures/imageCache";
import { connectPlatform } from "@/native/platform/platformStream";
import { launch } from "@/navigation/launch";
import { navigation } from "@/navigation/navigation";
import { showToast } from "@/screen/services/showToast";
import { signInToIm } from "@/shell/mainScreenTasks";
import { registerScreens } from "@/shell/registerScreens";
import { userStorage } from "@/storage/userStorage";
import { actions, store } from "@/store";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";
import { loadExamples, type ExampleName } from "../look/examples";
import { signIn } from "../look/signIn";
import { clearLongTimers } from "./clock";
import { resetConnection } from "./connection";
import { resetRecords } from "./sandbox";
import { settle } from "./settle";

// Treats all pictures as loaded, because they can't load without a browser.
imageCache.prefetch = async (address) => address !== "";

registerScreens(store, Provider);
launch(document.getElementById("app")!);
network.onReconnect(retryAll);

let context = await signIn();
await refreshAppsConfig(context);
store.dispatch(actions.loadTabModalAction(tabModel.tabData(context, store)));
connectPlatform({ address: env.kro.baseService, token: context.token! });
const chatsAreKnown = new Promise<void>((done) => void ImModule.on("ConversationRefresh", done));
await signInToIm(context.user!);
await chatsAreKnown;

const storage = { ...localStorage };
const examples = await loadExamples();

/** Opens a screen with its example, such as "investor.detail" or "investor.detail@idle". `params` replaces some of its parameters. */
export async function openScreen(name: ExampleName, params?: object): Promise<void> {
  const example = examples.find((one) => one.name === name);
  if (!example) throw new Error(`No screen has the example "${name}".`);
  const tab = tabModel.tabData(context, store).find(({ screen }) => screen === name);
  if (tab) navigation.startTabs({ tabs: [{ screen: tab.screen, props: tab.passProps }] });
  else {
    const props = { screenName: example.screen, showType: "push-pop", store, context, ...example.params, ...params };
    navigation.startSingleScreen({ screen: example.screen, props });
  }
  await settle();
}

/** Closes all screens, and resets the data of the phone and the sandbox. */
export async function resetApp(): Promise<void> {
  await resetConnection();
  navigation.closeAll();
  cancelTopLayers();
  // Repeats failed queries for data that outlive the screens, such as the adviser's record. Their timers would do so later, but
  // `clearLongTimers` removes these timers.
  retryAll();
  await settle();
  showToast("", 0);
  clearLongTimers();
  localStorage.clear();
  Object.assign(localStorage, storage);
  resetRecords();
  // The last test may have signed out.
  const { token, user } = await signIn();
  // The app keeps some replies for the object of the signed-in adviser. With a new object, each test starts without them.
  context = { token, user: { ...user! } };
  await userStorage.saveUser(context.user!);
  if (!global.appUserConfig.showIm) await refreshAppsConfig(context);
}
