import type { PlaybackInfo } from "@/components/MediaPlayer/MediaPlayer";
import { api } from "@/net/api";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import type { Lesson } from "./lessons";
import { recordVisit } from "./recordVisit";

const inMilliseconds = (seconds?: number) => (seconds === undefined ? null : Math.round(seconds * 1000));

/** Records a visit to a video or audio course. The visit begins with the first playback, or with the opening if nothing is played. */
export class CourseVisitTracker {
  #startTime = Date.now();
  #hasPlayed = false;

  /** Reports the first playback to the server. Further lessons of the same visit aren't reported. */
  onPlaybackStart(id: Id): void {
    if (this.#hasPlayed) return;
    this.#hasPlayed = true;
    this.#startTime = Date.now();
    void api.play({ value: id });
  }

  /**
   * Records the visit if the course has loaded. `played` is empty if nothing was played, or if the playback has already
   * ended.
   */
  end(token: string | null, course?: Course, lesson?: Lesson, played: Partial<PlaybackInfo> = {}): Promise<void> {
    if (!course) return recordVisit();
    const [courseId, startTime] = [course.id, this.#startTime];
    return recordVisit(
      { token, courseId, visitStartTime: startTime },
      {
        courseId,
        relationId: lesson?.id,
        currentPlayStartTime: startTime,
        currentPlayEndTime: Date.now(),
        playSeconds: inMilliseconds(played.currentPlaybackTime),
        videoTimeSeconds: inMilliseconds(played.duration),
      },
    );
  }
}
