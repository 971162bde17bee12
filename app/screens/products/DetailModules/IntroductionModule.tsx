/*
 * Loads the module's content and shows the HTML of its first entry in a web view.
 */
import { WebView } from "@/uiKit";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import { loadModuleContent } from "./loadModuleContent";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";

/** The enterprise's introduction to the product, which is HTML. */
export function IntroductionModule(module: ModuleProps) {
  // The defaults cover an empty list and an entry without `introduction`; both lead to the empty
  // view.
  return (
    <ModuleContent load={() => loadModuleContent<{ introduction: string }>(module)}>
      {([{ introduction = "" } = {}]) =>
        introduction ? <WebView data={{ content: introduction }} scrollEnabled={false} style={{ minHeight: 180 }} /> : <ServiceEmptyView />
      }
    </ModuleContent>
  );
}
