import type { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";

/** What a module's body is drawn with, in a tab as on a screen of its own. */
export interface ModuleProps extends DetailModuleProps {
  /** The screen that shows it. */
  screen: Pick<Screen, "pushModal" | "showModal" | "showToast" | "showLoadError">;
}
