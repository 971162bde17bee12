/*
 * Tests how one `EducationAudio` is handed between a topic and the pages of its items. No sound is
 * played: `fakePlayback` makes the audio element report a state, and `describeState` sums up the
 * player as text such as "1 plays at 25", or undefined if it is empty. Each test attaches its
 * pages first, because the player reacts to the end of an audio and to the app's return through
 * them.
 */
import { expect, it, vi } from "vitest";
import { fakePlayback } from "@/native/fakePlayback";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { EducationAudio } from "./EducationAudio";

const talk = (id: number): EducationCourse => ({ id, type: "AUDIO", audios: [{ fullUrl: `https://site.example/${id}.mp3` }] });
const [one, two] = [talk(1), talk(2)];
const film: EducationCourse = { id: 3, type: "VIDEO" };

const page = { navigator: { isInFront: () => true }, onEnd: () => {} };

/** Describes the current audio: its id, state and position in seconds. */
const describeState = ({ course, isPlaying, sound }: EducationAudio) =>
  course && `${course.id} ${isPlaying ? "plays" : "waits"} at ${sound.element.currentTime}`;

/**
 * `load` only requests playback, and the faked event then reports that it has begun.
 */
const playing = (audio: EducationAudio, course: EducationCourse) => {
  audio.load(course, true);
  fakePlayback(audio.sound.element, "playing");
};

// `float` is in the player before the page of `opened` opens, and `next` is an item that this page
// shows later. In the third row item 1 continues at 25 and the page moves on to item 2. Because
// `backContinue` was true on opening, closing keeps the player, and the topic gets "2 plays at 0".
// In the fifth row another item was opened, so closing empties the player.
it.each([
  { float: one, plays: true, opened: one, there: "1 plays at 25", back: "1 plays at 25" },
  { float: one, plays: false, opened: one, there: "1 waits at 25", back: "1 waits at 25" },
  { float: one, plays: true, opened: one, there: "1 plays at 25", next: two, back: "2 plays at 0" },
  { float: one, plays: true, opened: one, there: "1 plays at 25", next: film, back: undefined },
  { float: one, plays: true, opened: two, there: "2 plays at 0", back: undefined },
  { float: one, plays: false, opened: two, there: "2 waits at 0", back: undefined },
  { float: undefined, plays: false, opened: two, there: "2 waits at 0", back: undefined },
  { float: one, plays: true, opened: film, there: undefined, back: undefined },
])("continues from the float player on an item's page and back: $float.id, $plays, $opened.id, $next.id", (way) => {
  const audio = new EducationAudio();
  audio.attachPage(page);
  if (way.float) {
    playing(audio, way.float);
    audio.sound.seek(25);
    if (!way.plays) audio.pause();
  }
  const { autoPlay, backContinue } = audio.prepareItemPage(way.opened);
  expect(audio.isPlaying).toBe(false);
  const leave = audio.attachPage({ ...page, backContinue });
  // The copy has the same id but is another object, so the rows that stay at 25 prove that `load`
  // compares ids.
  const show = (course: EducationCourse, begins: boolean) => (course.type === "AUDIO" ? audio.load({ ...course }, begins) : audio.clear());
  show(way.opened, autoPlay);
  expect(describeState(audio)).toBe(way.there);
  if (way.next) show(way.next, true);
  leave();
  expect(describeState(audio)).toBe(way.back);
});

it("calls `onEnd` once, only for the front page, and stops when the last page closes", () => {
  const audio = new EducationAudio();
  const ends: string[] = [];
  const leaveTopic = audio.attachPage({ ...page, onEnd: () => void ends.push("topic") });
  const leaveItem = audio.attachPage({ ...page, onEnd: () => void ends.push("item"), backContinue: true });
  const end = () => {
    playing(audio, one);
    // At the end of an audio, browsers fire "pause" before "ended", so the player has to cope with
    // both.
    for (const event of ["pause", "ended"]) fakePlayback(audio.sound.element, event, { ended: true });
    fakePlayback(audio.sound.element, "play", { ended: false });
  };
  end();
  leaveItem();
  end();
  // The item's page is the newest at the first end, and the topic's page at the second. A repeated
  // call or a call to both pages would make the list longer.
  expect(ends).toEqual(["item", "topic"]);
  playing(audio, one);
  leaveTopic();
  expect([describeState(audio), audio.sound.element.hasAttribute("src")]).toEqual([undefined, false]);
});

it("continues when the adviser returns to the app, unless another screen covers the page", () => {
  const audio = new EducationAudio();
  let isInFront = true;
  audio.attachPage({ ...page, navigator: { isInFront: () => isInFront } });
  playing(audio, one);
  const comeBack = () => {
    audio.pause();
    for (const hidden of [true, false]) {
      // `document.hidden` can't be assigned, so its getter is replaced before each event.
      vi.spyOn(document, "hidden", "get").mockReturnValue(hidden);
      document.dispatchEvent(new Event("visibilitychange"));
    }
    return audio.isPlaying;
  };
  expect(comeBack()).toBe(true);
  // The attached page reads this variable at each call, so the change takes effect without
  // attaching it again.
  isInFront = false;
  expect(comeBack()).toBe(false);
});
