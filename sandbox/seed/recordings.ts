/** Something to play. */
export interface Recording {
  /** Where it lies, on the address of the pages for customers. */
  path: string;
  seconds: number;
}

const film = (name: string, seconds: number): Recording => ({ path: `/media/${name}.mp4`, seconds });

/** Each shows a name of its own and the time that has passed. */
const films = [film("sunrise", 48), film("harbour", 75), film("forest", 110), film("mountains", 150), film("market-review", 24)];

const uprightFilm = film("lanterns", 36);

const kinds = {
  VIDEO: (number: number) => films[number % films.length]!,
  UPRIGHT_VIDEO: () => uprightFilm,
  /** From one and a half to eight minutes. */
  AUDIO: (number: number) => tune(number, 90 + ((number * 97) % 390)),
};

/** Made when somebody asks for it, in whatever length. */
const tune = (number: number, seconds: number): Recording => ({ path: `/media/tune-${number}-${seconds}.wav`, seconds });

/**
 * What a record plays, the same at every start: `recordingOf("AUDIO", id)`. Neighbouring numbers give different ones.
 * The answer puts `request.origins.pages` before the path.
 */
export function recordingOf(kind: keyof typeof kinds, number: number): Recording {
  return kinds[kind](number);
}
