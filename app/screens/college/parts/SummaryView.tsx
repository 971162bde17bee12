import { ContentBlock } from "@/cards/ContentBlock/ContentBlock";
import { asString } from "@/common";
import type { Course } from "@/net/records/Course";

interface Props {
  data: Pick<Course, "content">;
  moduleTitle?: string;
}

/** The introduction of a course, or the text of an article. */
export const SummaryView = ({ data, moduleTitle }: Props) => <ContentBlock title={moduleTitle} html={asString(data.content)} />;
