import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { visitorFiguresOf, type VisitorFigures } from "../../selectors/visitors";

/** Finds a visitor of the adviser's shares. Refuses the request for a colleague's visitor. */
export const ownVisitor = ({ state, adviser }: RequestContext, id: unknown): VisitorFigures =>
  visitorFiguresOf(state, adviser.id, Number(id)) ?? refuse("访客不存在");
