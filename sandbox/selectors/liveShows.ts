import type { State } from "../seed";
import type { LiveShow } from "../seed/liveShows";

const [ON_AIR, REPLAY] = [2, 4];

export const isOnAir = ({ status }: LiveShow): boolean => status === ON_AIR;

export const canBeWatched = (show: LiveShow): boolean => isOnAir(show) || show.status === REPLAY;

export const listedLiveShows = ({ liveShows }: State): LiveShow[] => liveShows.filter(({ isWithdrawn }) => !isWithdrawn);

export const sharedLiveShow = (state: State, requestedId: string | null): LiveShow | undefined =>
  listedLiveShows(state).find(({ id }) => String(id) === requestedId);
