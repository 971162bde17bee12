import { visitorFiguresOf, type VisitorFigures } from "../../figures/visitors";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";

/** Somebody who has looked at what the adviser shared. A colleague's visitor is as good as none. */
export const ownVisitor = ({ state, adviser }: RequestContext, id: unknown): VisitorFigures =>
  visitorFiguresOf(state, adviser.id, Number(id)) ?? refuse("访客不存在");
