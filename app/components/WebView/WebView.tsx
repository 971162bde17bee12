import { notBuilt } from "../notBuilt";

export const WebView = notBuilt("WebView");
