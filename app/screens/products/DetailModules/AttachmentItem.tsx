/*
 * Renders the files of a group as rows under its title and keeps the folding state for that group
 * alone. With six files, five rows and a button appear at first; with exactly five there is no
 * button, as nothing would be hidden.
 */
import { useState } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { FileGroup } from "./fileGroups";
import { FileItem } from "./FileItem";
import type { ModuleProps } from "./ModuleProps";
import styles from "./AttachmentItem.module.css";

const FOLDED_COUNT = 5;

/** The attachments of one type. A long list is folded at first. */
export function AttachmentItem({ group, screen }: { group: FileGroup } & Pick<ModuleProps, "screen">) {
  const { title, files, canShare } = group;
  // Kept per component, so unfolding one group leaves the others as they are.
  const [showsAll, setShowsAll] = useState(false);
  return (
    <section className={styles.group}>
      <h3>{title}</h3>
      {files.slice(0, showsAll ? undefined : FOLDED_COUNT).map((file, index) => (
        <FileItem key={index} file={file} canShare={canShare} screen={screen} />
      ))}
      {files.length > FOLDED_COUNT && (
        <BaseTouchable className={styles.more} aria-expanded={showsAll} debounceMillisecond={0} onPress={() => setShowsAll(!showsAll)}>
          {showsAll ? "收起" : "查看更多"}
        </BaseTouchable>
      )}
    </section>
  );
}
