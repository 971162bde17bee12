import type { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";

export interface ModuleProps extends DetailModuleProps {
  /** The screen that contains the module. */
  screen: Pick<Screen, "pushModal" | "showModal" | "showToast" | "showErrorToast">;
}
