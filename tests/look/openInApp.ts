import { enumType } from "@/common/enumType";
import { createNavigator } from "@/navigation/createNavigator";
import { navigation } from "@/navigation/navigation";
import { navigationStore } from "@/navigation/NavigationStore";
import { store } from "@/store";
import { exampleNames, loadExample, type Example, type ExampleName } from "./examples";
import { saveCoursesFor } from "./saveCourses";
import { signIn } from "./signIn";

/** Signs in, starts the app and opens the screen above its first tab. */
export async function openInApp(screen: string): Promise<void> {
  const name = exampleNames.find((one) => one === screen) ?? (await chosenFrom(namesLike(screen)));
  await signIn();
  const example = await loadExample(name);
  await saveCoursesFor(example.screen);
  const stop = navigation.onVisibility({
    didAppear() {
      if (store.getState().app.root !== "after-login") return;
      stop();
      open(example);
    },
  });
  await import("@/main");
}

/** Opens the screen above the tab in front, or selects it if it is a tab itself. */
function open({ screen, params }: Example): void {
  const navigator = createNavigator(navigationStore, navigation.frontScreen()!);
  const tab = store.getState().tabbar.tabModal.findIndex((one) => one.screen === screen);
  if (tab >= 0) navigator.switchToTab(tab);
  else navigator.push({ screen, props: { showType: enumType.showType.PUSH, screenName: screen, ...params } });
}

function namesLike(part: string): ExampleName[] {
  const names = exampleNames.filter((name) => name.includes(part));
  return names.length > 0 ? names : exampleNames;
}

/** Shows a list of links to these examples. Returns the name if there is only one. */
function chosenFrom(names: ExampleName[]): Promise<ExampleName> {
  if (names.length === 1) return Promise.resolve(names[0]!);
  const links = names.map((name) => {
    const link = Object.assign(document.createElement("a"), { href: `?screen=${name}`, textContent: name });
    link.style.cssText = "display: block; padding: 6px 16px; color: navy";
    return link;
  });
  document.body.style.overflow = "auto";
  document.body.replaceChildren(...links);
  // Never resolves, because a press on a link loads the page again.
  return new Promise(() => {});
}
