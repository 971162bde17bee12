/*
 * Draws 49 emoticons at one size and names them by their place in the list, from `im/emotions/e01`
 * to `im/emotions/e49`.
 */
import { face } from "../art/face.mjs";
import { hand } from "../art/hand.mjs";
import { gesture } from "../art/object.mjs";
import { muscle } from "../art/own.mjs";
import { thing } from "../art/thing.mjs";

const SIZE = 26;
/**
 * The space that ends the first piece is needed: without it `split` would yield "sadpleased" as
 * one mood.
 */
const moods =
  "smile pout loving blank cool crying silent awkward grin surprised sad " +
  "pleased haughty terrified sweating chuckle hush smug cheeky partying content";

const things =
  "car train airplane cruiseShip sportsCar helicopter yacht house firstAid " +
  "studyTour map calendar clock mail briefcase camera computer investment";

/** The emoticons of the chat, in the order of its picker. */
const drawings = [
  ...moods.split(" ").map((mood) => face(mood, SIZE)),
  ...things.split(" ").map((name) => thing(name, SIZE)),
  hand("ok", SIZE),
  gesture("thumbs-up", SIZE),
  gesture("hands-clapping", SIZE),
  muscle(SIZE),
  gesture("hand-fist", SIZE),
  hand("love", SIZE),
  gesture("hand-palm", SIZE),
  gesture("hand-peace", SIZE),
  gesture("handshake", SIZE),
  gesture("hands-praying", SIZE),
];

/**
 * Names start at 1 and are padded to two digits, so index 0 becomes `e01` and the car, at index
 * 21, `e22`. Inserting or moving a drawing renames those after it; append new ones.
 */
export const emotions = Object.fromEntries(
  drawings.map((drawing, index) => [`im/emotions/e${String(index + 1).padStart(2, "0")}`, drawing]),
);
