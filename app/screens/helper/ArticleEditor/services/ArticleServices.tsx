import type { ComponentType } from "react";
import type { OwnerContent } from "@/net/records/OwnerContent";

interface Props {
  /** The page that was saved last. Each save may have changed what is recommended below it. */
  saved?: OwnerContent;
}

/** The services that customers see below the article. */
export const ArticleServices: ComponentType<Props> = () => null;
