import { Screen } from "@/uiKit";
import type { DetailModuleProps } from "./DetailModuleProps";

/** One module alone; the name that the screen was opened under tells which. */
export class ModuleScreen extends Screen<DetailModuleProps> {}
