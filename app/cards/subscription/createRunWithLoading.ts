import { oneAtATime } from "@/screen/oneAtATime";

/** Shows the loading view until the work ends, and ignores further calls meanwhile. Never rejects. */
export type RunWithLoading = (work: () => Promise<unknown>) => Promise<void>;

export const createRunWithLoading = (withLoadingView: (work: () => Promise<unknown>) => Promise<unknown>): RunWithLoading =>
  oneAtATime((work) => withLoadingView(work).catch(console.error));
