import { visitorFiguresOf, type VisitorFigures } from "../../figures/visitors";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";

/** Finds a visitor of the adviser's shares. Refuses the request for a colleague's visitor. */
export const ownVisitor = ({ state, adviser }: RequestContext, id: unknown): VisitorFigures =>
  visitorFiguresOf(state, adviser.id, Number(id)) ?? refuse("访客不存在");
