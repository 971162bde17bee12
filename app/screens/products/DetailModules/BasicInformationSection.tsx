/*
 * Loads the rows of the module through `ModuleContent` and picks a component for each by its
 * `isLong` flag. The flag is taken out of the row before the rest is spread as props. A failure
 * without a message gets a toast with a fixed text.
 */
import { loadBasicInformation } from "./basicInformation";
import { FoldItem } from "./FoldItem";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";
import { RowItem } from "./RowItem";
import styles from "./BasicInformationSection.module.css";

/** The product's data that the enterprise has chosen to show. */
export function BasicInformationSection(module: ModuleProps) {
  const { screen } = module;
  return (
    <ModuleContent load={() => loadBasicInformation(module)} onFailure={(msg) => screen.showErrorToast(msg || "获取基本信息失败")}>
      {(rows) => (
        <div className={styles.rows}>
          {rows.map(({ isLong, ...row }, index) => (isLong ? <FoldItem key={index} {...row} /> : <RowItem key={index} {...row} />))}
        </div>
      )}
    </ModuleContent>
  );
}
