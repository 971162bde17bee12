/** Something to play. */
export interface Recording {
  /** Where it lies, on the address of the pages for customers. */
  path: string;
  seconds: number;
}

/** With its seconds. Each shows a name of its own and the time that has passed. */
const films = [
  ["sunrise", 48],
  ["harbour", 75],
  ["forest", 110],
  ["mountains", 150],
  ["market-review", 24],
] as const;

const kinds = {
  VIDEO: (number: number) => film(films[number % films.length]!, number),
  UPRIGHT_VIDEO: (number: number) => film(["lanterns", 36], number),
  /** From one and a half to eight minutes. */
  AUDIO: (number: number) => tune(number, 90 + ((number * 97) % 390)),
};

/** The phone keeps what it saves by its address, so no two records may share one. */
const film = ([name, seconds]: readonly [name: string, seconds: number], number: number): Recording => ({
  path: `/media/${name}-${number}.mp4`,
  seconds,
});

/** Made when somebody asks for it, in whatever length. */
const tune = (number: number, seconds: number): Recording => ({ path: `/media/tune-${number}-${seconds}.wav`, seconds });

/**
 * What a record plays, the same at every start: `recordingOf("AUDIO", id)`. Neighbouring numbers give different ones.
 * The answer puts `request.origins.pages` before the path.
 */
export function recordingOf(kind: keyof typeof kinds, number: number): Recording {
  return kinds[kind](number);
}
