import { ContentBlock } from "@/cards/ContentBlock/ContentBlock";
import { listOf } from "@/common/listOf";
import type { Course } from "@/net/records/Course";

export type CourseFile = NonNullable<Course["pdfs"]>[number];

interface Props {
  data: Pick<Course, "pdfs">;
  moduleTitle?: string;
  onPress: (file: CourseFile) => void;
}

/** The documents that belong to a course. */
export function AttachmentView({ data, moduleTitle, onPress }: Props) {
  const files = listOf(data.pdfs).map((file) => ({ name: file.fileName, onPress: () => onPress(file) }));
  return <ContentBlock title={moduleTitle} files={files} />;
}
