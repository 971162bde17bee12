import type { State } from "../seed";
import type { EducationItem } from "../seed/education";
import type { Visit } from "../seed/visits";
import { sharesOf } from "./shares";
import { looksAt } from "./visits";

/** The newest first. */
export const listedEducation = ({ education }: State): EducationItem[] => education.filter(({ isWithdrawn }) => !isWithdrawn);

/** Also those that are parts of a topic. */
export const educationItems = ({ education }: State): EducationItem[] => education.flatMap((item) => [item, ...item.items]);

/** By its id, or by that of the course behind it, which the marketing centre names. */
export const educationItemBy = (state: State, named: string | null): EducationItem | undefined =>
  educationItems(state).find(({ id, courseId, isWithdrawn }) => !isWithdrawn && [String(id), String(courseId)].includes(String(named)));

/** The looks at an item that was shared, by one adviser or by anybody. */
export function visitsToItem(state: State, { id }: EducationItem, adviserId?: number): Visit[] {
  const shares = sharesOf(state, "TEACH", id);
  return looksAt(state, adviserId === undefined ? shares : shares.filter((share) => share.adviserId === adviserId));
}

export const favoursOf = ({ favours }: State, { id }: EducationItem) => favours.filter(({ itemId }) => itemId === id);
