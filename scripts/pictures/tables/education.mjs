/*
 * Draws the course pictures once at load: banners, player buttons, list icons and the default
 * covers for courses without a picture. The object that holds them goes to `index.mjs`, which
 * copies each entry into the full list under the same name. Player buttons come in families that
 * share a size, such as 30 for the floating player and 50 for the main one, so that play and pause
 * can take each other's place.
 */
import { banner, noCover } from "../art/ground.mjs";
import { noPortrait } from "../art/portrait.mjs";
import { line, solid, tile } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * Colour or style carries the state here. `ink` turns to `pale` when next or previous is disabled,
 * and a favour changes from an outline in `grey` to a solid icon in `brand`, with icon and size
 * unchanged. The three default covers are all 100 by 134 and are told apart by icon and colour,
 * whereas the cover for sharing is 320 by 180.
 */
const { brand, ink, grey, pale, white, red, orange, violet, green } = palette;

/** Pictures for the education of investors: courses that advisers pass on to their customers. */
export const education = {
  "education/home-audio": tile("headphones", 40, orange),
  "education/home-topic": tile("stack", 40, green),
  "education/home-video": tile("play", 40, brand),
  "education/home-banner": banner(375, 108, "#4b9dff", "#1763e0", "graduation-cap", "投资者教育"),
  "education/list-top": banner(375, 140, "#6f8dff", "#4157d8", "books", "投资者学堂", { size: 26 }),
  "education/video": solid("play-circle", 18, violet),
  "education/audio": solid("headphones", 18, orange),
  "education/filter": line("sort-descending", 22, white),
  "education/share": line("share-fat", 22, white),
  "education/default-avatar": noPortrait(22, "orange"),
  "education/audio-float-close": line("x", 16, grey),
  "education/audio-float-play": solid("play-circle", 30, brand),
  "education/audio-float-pause": solid("pause-circle", 30, brand),
  "education/audio-play": solid("play-circle", 50, brand),
  "education/audio-pause": solid("pause-circle", 50, brand),
  "education/audio-next": solid("skip-forward", 30, ink),
  "education/audio-next-disable": solid("skip-forward", 30, pale),
  "education/audio-previous": solid("skip-back", 30, ink),
  "education/audio-previous-disable": solid("skip-back", 30, pale),
  "education/audio-list-play": line("play-circle", 20, brand),
  "education/audio-share-default": noCover(320, 180, "graduation-cap", orange),
  "education/visit": line("eye", 14, grey),
  "education/favour-selected": solid("thumbs-up", 18, brand),
  "education/favour-unselected": line("thumbs-up", 18, grey),
  "education/record": line("clock-counter-clockwise", 18, grey),
  "education/update": solid("bell-ringing", 14, red),
  "education/default-picture": noCover(100, 134, "stack", green),
  "education/default-video": noCover(100, 134, "play", violet),
  "education/default-audio": noCover(100, 134, "headphones", orange),
  "education/sort-order": line("sort-ascending", 18, grey),
  "education/sort-reverse": line("sort-descending", 18, grey),
  "education/duration": line("timer", 14, grey),
};
