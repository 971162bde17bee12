import { EducationAudio } from "../audio/EducationAudio";
import { AudioBar } from "./AudioBar";

const audioAt = (fullUrl: string, plays = false) => {
  const audio = new EducationAudio();
  audio.load({ id: 1, audios: [{ fullUrl }] }, plays);
  return audio;
};
const step = () => {};

export default {
  第一讲: <AudioBar audio={audioAt("/media/morning-broadcast.mp3")} next={step} />,
  取不到的音频: <AudioBar audio={audioAt("/media/missing.mp3", true)} previous={step} />,
};
