import type { State } from "../seed";
import type { EducationItem } from "../seed/education";
import type { ShortVideo } from "../seed/shortVideos";
import type { Visit } from "../seed/visits";
import { sharesOf } from "./shares";
import { visitsTo } from "./visits";

/** Returns the items that weren't withdrawn, newest first. */
export const listedEducation = ({ education }: State): EducationItem[] => education.filter(({ isWithdrawn }) => !isWithdrawn);

/** Returns all items, including the parts of topics and the short videos. Calls and links find any of them by id. */
const educationItems = ({ education, shortVideos }: State): EducationItem[] => [
  ...education.flatMap((item) => [item, ...item.items]),
  ...shortVideos.map(shortItem),
];

const shortItem = ({ id, title, recording, time }: ShortVideo): EducationItem => ({
  id,
  courseId: id,
  type: "VIDEO",
  title,
  summary: "",
  speaker: "",
  hasPicture: false,
  items: [],
  recording,
  earlierVisits: 0,
  earlierFavours: 0,
  time,
});

/** Finds an item that wasn't withdrawn, by its `id` or its `courseId`. */
export const educationItem = (state: State, requestedId: unknown, key: "id" | "courseId" = "id"): EducationItem | undefined =>
  educationItems(state).find((item) => item[key] === Number(requestedId) && !item.isWithdrawn);

/** Returns the visits to an item through the shares of one adviser, or of all advisers. */
export function visitsToItem(state: State, { id }: EducationItem, adviserId?: number): Visit[] {
  const shares = sharesOf(state, "TEACH", id);
  return visitsTo(state, adviserId === undefined ? shares : shares.filter((share) => share.adviserId === adviserId));
}

export const favoursOf = ({ favours }: State, { id }: EducationItem) => favours.filter(({ itemId }) => itemId === id);
