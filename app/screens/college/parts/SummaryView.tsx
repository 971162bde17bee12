import { ContentBlock } from "@/cards/ContentBlock/ContentBlock";
import { asString } from "@/common";
import type { Course } from "@/net/records/Course";

interface Props {
  data: Pick<Course, "content">;
  moduleTitle?: string;
}

/** What a course says about itself, or what an article consists of. */
export const SummaryView = ({ data, moduleTitle }: Props) => <ContentBlock title={moduleTitle} html={asString(data.content)} />;
