/*
 * Loads the files in groups and gives each group its own foldable list. The screen is passed down
 * for opening files, and also shows the toast after a failure.
 */
import { AttachmentItem } from "./AttachmentItem";
import { loadFileGroups } from "./fileGroups";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";

/** The product's documents, grouped by type. */
export function ProductAttachmentSection(module: ModuleProps) {
  const { screen } = module;
  return (
    <ModuleContent load={() => loadFileGroups(module)} onFailure={(msg) => screen.showErrorToast(msg || "获取附件内容失败")}>
      {(groups) => groups.map((group, index) => <AttachmentItem key={index} group={group} screen={screen} />)}
    </ModuleContent>
  );
}
