import { ContentBlock } from "@/cards/ContentBlock/ContentBlock";
import { asArray, asString } from "@/common";
import type { Course } from "@/net/records/Course";

interface Props {
  data: Pick<Course, "pdfs">;
  /** Called with the parameters for the document viewer. */
  onPress: (file: { title?: string; uri: string }) => void;
}

/** The documents of a course. */
export function AttachmentView({ data, onPress }: Props) {
  const files = asArray(data.pdfs).map(({ fileName, fileUrl: uri }) => {
    const title = asString(fileName);
    return { name: title, onPress: () => onPress({ title, uri }) };
  });
  return <ContentBlock title="附件" files={files} />;
}
