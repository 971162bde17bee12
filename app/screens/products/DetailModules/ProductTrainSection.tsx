/*
 * Loads the same kind of file groups as the attachments do, but shows them as one flat list
 * without titles.
 */
import { loadFileGroups } from "./fileGroups";
import { FileItem } from "./FileItem";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";

/** Training files about the product, for advisers. */
export function ProductTrainSection(module: ModuleProps) {
  const { screen } = module;
  // Each file keeps its group's `canShare`. The key joins both indexes, since the file index
  // starts at 0 in each group.
  return (
    <ModuleContent load={() => loadFileGroups(module)} onFailure={(msg) => screen.showErrorToast(msg || "获取培训内容失败")}>
      {(groups) =>
        groups.flatMap(({ files, canShare }, group) =>
          files.map((file, index) => <FileItem key={`${group}-${index}`} file={file} canShare={canShare} screen={screen} />),
        )
      }
    </ModuleContent>
  );
}
