import type { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";

/** What a module's body is drawn with, in a tab as on a screen of its own. */
export interface ModuleProps extends DetailModuleProps {
  /** How many were made since it was opened: the product's amounts change with each. */
  reservations?: number;
  /** The screen that shows it. */
  screen: Pick<Screen, "pushModal" | "showModal" | "showToast">;
}
