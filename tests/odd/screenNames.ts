import { exampleNames } from "../look/examples";

const { SHARE, SHARES } = process.env;

/** The screen examples that this process tries. */
export const screenNames = exampleNames.filter((_, index) => index % Number(SHARES) === Number(SHARE));
