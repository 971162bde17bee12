/*
 * Collects the course pictures as SVG texts under paths without an ending, all made when the
 * module loads. The helper decides the style: `line` for outlines, `solid` for filled signs, `duo`
 * for larger ones with a pale body, and the player's functions for buttons over pictures and for
 * animated signs. Many signs come in pairs for two states, with the same size in both, so that
 * nothing moves when one replaces the other.
 */
import { waves } from "../art/ground.mjs";
import { downloading, glassButton, playingBars } from "../art/player.mjs";
import { cornerKind, disc, duo, line, solid, triangle } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

const { brand, ink, grey, pale, white, red, orange, gold, green, teal, violet, pink, wechat } = palette;
/**
 * White with an opacity of 40% (hex 66 is 102 of 255), for the player's buttons that can't be
 * used. It suits a plain fill only: `lighter` would treat the last two digits as another colour
 * channel and return #ffffff97, which is less transparent.
 */
const faint = "#ffffff66";

/**
 * A repeated key would silently replace the earlier picture. Sizes matter beyond the scale, since
 * `line` draws bold up to 18 and regular at 20 to 24. `downloading` and `playingBars` move by
 * animation elements inside the SVG, so these two must stay SVG files: a PNG would show a single
 * still frame.
 */
export const college = {
  "college/assign-checked": solid("check-square", 18, brand),
  "college/assign-unchecked": line("square", 18, pale),
  "college/no-check": solid("minus-square", 18, pale),
  "college/search-magnifier": line("magnifying-glass", 16, grey),
  "college/search": line("magnifying-glass", 22, white),
  "college/close": line("x", 22, ink),
  "college/download": line("download-simple", 22, white),
  "college/downloading": downloading(22, brand),
  "college/wechat": disc("wechat-logo", 32, wechat, 0.66),
  "college/more": line("dots-three", 20, brand),
  "college/more-download": line("download-simple", 24, white),
  "college/more-history": line("clock-counter-clockwise", 24, white),
  "college/more-search": line("magnifying-glass", 24, white),
  "college/learn-person": line("users", 12, grey),

  "college/hot": solid("fire", 20, red),
  "college/newest": solid("sparkle", 20, orange),
  "college/free": solid("gift", 20, green),
  "college/purchase": solid("shopping-cart", 20, brand),
  "college/handpick-course": duo("star", 24, gold),
  "college/topic-course": duo("books", 24, violet),
  "college/author-course": duo("chalkboard-teacher", 24, teal),
  "college/authentication": duo("certificate", 24, pink),
  "college/wealth-article": duo("article", 24, brand),

  "college/tag-video": solid("video-camera", 12, white),
  "college/tag-audio": solid("headphones", 12, white),
  "college/kind-video": cornerKind("play", 18, violet),
  "college/kind-audio": cornerKind("headphones", 18, orange),
  "college/kind-subject": cornerKind("stack", 18, green),
  "college/kind-image-text": cornerKind("text-align-left", 18, brand),

  "college/like": line("thumbs-up", 22, grey),
  "college/liked": solid("thumbs-up", 22, red),
  "college/favorite": line("star", 22, grey),
  "college/favorite-selected": solid("star", 22, gold),
  "college/cache": line("download-simple", 22, grey),
  "college/cached": solid("check-circle", 22, green),
  "college/triangle-blue": triangle(10, brand),
  "college/triangle-white": triangle(10, white),
  "college/related-courses": duo("playlist", 20, brand),
  "college/course-details": duo("note", 20, brand),
  "college/video-locked": glassButton("lock", 46),
  "college/audio-background": waves(375, 211, "#3d5a8f", "#1d2c4f"),
  "college/player-start": glassButton("play", 46),
  "college/player-pause": glassButton("pause", 46),
  "college/player-next": solid("skip-forward", 30, white),
  "college/player-next-unable": solid("skip-forward", 30, faint),
  "college/player-previous": solid("skip-back", 30, white),
  "college/player-previous-unable": solid("skip-back", 30, faint),

  "college/plain/like-done": solid("thumbs-up", 16, brand),
  "college/plain/like-empty": line("thumbs-up", 16, grey),

  "college/video/full-screen": line("corners-out", 22, white),
  "college/video/small-screen": line("corners-in", 22, white),
  "college/video/start": solid("play", 16, white),
  "college/video/pause": solid("pause", 16, white),
  "college/video/right-arrow": line("caret-right", 12, grey),
  "college/video/playing": playingBars(16, brand),
};
