import { visitorFiguresOf, type VisitorFigures } from "../../figures/visitors";
import type { AnswerRequest } from "../../platform/AnswerRequest";
import { refuse } from "../../platform/Refusal";

/** Somebody who has looked at what the adviser shared. A colleague's visitor is as good as none. */
export const ownVisitor = ({ state, adviser }: AnswerRequest, id: unknown): VisitorFigures =>
  visitorFiguresOf(state, adviser.id, Number(id)) ?? refuse("访客不存在");
