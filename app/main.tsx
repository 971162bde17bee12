// Must be the first import, as any other module may need the polyfills.
import "@/native/polyfills";
import { Provider } from "react-redux";
import { applyTheme } from "@/common/applyTheme";
import "@/components/antdTheme";
import { launch } from "@/navigation/launch";
import { store } from "@/store";
import { App } from "./shell/App";
import { registerScreens } from "./shell/registerScreens";

applyTheme();
registerScreens(store, Provider);
launch(document.getElementById("app")!);
export const APP = new App();
