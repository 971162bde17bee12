/*
 * Wraps its children in an analysis block and puts an explanation button at the right of the
 * heading. The block and the button get the same title, so the two can't drift apart.
 */
import type { ReactNode } from "react";
import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { image } from "@/common";
import type { ExplanationProps } from "@/components/Explanation/Explanation";
import { ExplanationButton } from "@/uiKit";

interface Props {
  title: string;
  explanation: ExplanationProps["paragraphs"];
  children: ReactNode;
}

/** A titled block of figures, with a button that explains them. */
export const ExplainedBlock = ({ title, explanation, children }: Props) => (
  <AnalysisBlockItem
    title={title}
    titleRight={<ExplanationButton icon={image.leads.analysisIconQuestion} title={title} paragraphs={explanation} />}
  >
    {children}
  </AnalysisBlockItem>
);
