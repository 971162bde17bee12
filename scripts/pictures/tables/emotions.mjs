import { face } from "../art/face.mjs";
import { hand } from "../art/hand.mjs";
import { gesture, sticker } from "../art/object.mjs";
import { helicopter, muscle, sportsCar } from "../art/own.mjs";

const SIZE = 26;
const thing = (name, body, outline) => sticker(name, SIZE, body, outline);

const blue = ["#4ba6ff", "#1459a8"];
const red = ["#f7758a", "#a3203a"];
const green = ["#58d69f", "#0f7549"];
const orange = ["#ffb072", "#a6521a"];
const violet = ["#a99dff", "#4a3cae"];

const moods =
  "smile pout loving blank cool crying silent awkward grin surprised sad " +
  "pleased haughty terrified sweating chuckle hush smug cheeky partying content";

/** The emoticons of the chat, in the order of its picker. */
const drawings = [
  ...moods.split(" ").map((mood) => face(mood, SIZE)),
  thing("car", ...blue),
  thing("train", ...green),
  thing("airplane-tilt", ...blue),
  thing("boat", ...red),
  sportsCar(SIZE),
  helicopter(SIZE),
  thing("sailboat", ...violet),
  thing("house-line", ...orange),
  thing("first-aid-kit", ...red),
  thing("student", ...violet),
  thing("map-trifold", ...green),
  thing("calendar-dots", ...red),
  thing("clock", ...blue),
  thing("envelope-simple", ...orange),
  thing("briefcase", ...orange),
  thing("camera", ...violet),
  thing("laptop", ...blue),
  thing("hand-coins", ...orange),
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

export const emotions = Object.fromEntries(
  drawings.map((drawing, index) => [`im/emotions/e${String(index + 1).padStart(2, "0")}`, drawing]),
);
