/*
 * Two samples of the player, one with an address meant to fail.
 */
import { Audio } from "./Audio";

export default {
  财经早班车: <Audio data={{ url: "/media/morning-broadcast.mp3" }} />,
  取不到的录音: <Audio data={{ url: "/media/missing.mp3" }} />,
};
