/*
 * Lists files as rows that hand the pressed record back to the caller, who decides how to open it.
 * The older form uses it for attachments and for announcements alike.
 */
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { FileRecord } from "@/net/records/FileRecord";
import styles from "./Attach.module.css";

interface AttachProps {
  data: readonly FileRecord[];
  openAttach: (file: FileRecord) => void;
}

/** A product's files. */
export function Attach({ data, openAttach }: AttachProps) {
  // A fixed height, as the view isn't meant to stretch here.
  if (data.length === 0) return <EmptyView style={{ flex: "none", height: 200 }} />;
  return (
    <div data-rows>
      {data.map((file, index) => (
        <BaseTouchable key={index} className={styles.file} data-lines={1} onPress={() => openAttach(file)}>
          {file.fileName}
        </BaseTouchable>
      ))}
    </div>
  );
}
