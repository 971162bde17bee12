import dayjs from "dayjs";
import { dayOf } from "../dates";
import type { State } from "../seed";
import { rankOf, visitsBy } from "./visits";

/** What the talent board brought an adviser: a colleague's praise, or a day on which nobody had more visitors. */
export interface TalentNotice {
  /** Of the board that it is about. */
  day: string;
  time: number;
  giverId?: number;
  visitors?: number;
}

/** Newest first. Nobody hears of a praise of his own. */
export function talentNoticesOf(state: State, adviserId: number): TalentNotice[] {
  const praises = state.praises.filter(({ receiverId, giverId }) => receiverId === adviserId && giverId !== adviserId);
  return [...praises, ...championshipsOf(state, adviserId)].toSorted((a, b) => b.time - a.time);
}

/** Today's board can still change. */
function championshipsOf(state: State, adviserId: number): TalentNotice[] {
  const today = dayOf(Date.now());
  return [...visitsBy(state.visits, ({ time }) => dayOf(time))].flatMap(([day, visits]) => {
    const won = rankOf({ ...state, visits }, day).find((row) => row.adviserId === adviserId && row.ordinal === 1);
    return won && day < today ? [{ day, time: dayjs(day).endOf("day").valueOf(), visitors: won.num }] : [];
  });
}
