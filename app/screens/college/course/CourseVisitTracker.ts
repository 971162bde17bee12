import type { PlaybackInfo } from "@/components/MediaPlayer/MediaPlayer";
import { api } from "@/net/api";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import type { Lesson } from "./lessons";
import { recordVisit } from "./recordVisit";

const inMilliseconds = (seconds?: number) => (seconds === undefined ? null : Math.round(seconds * 1000));

/** An adviser's time with a course that plays. It counts from the first sound on; until there is one, from the opening. */
export class CourseVisitTracker {
  #startTime = Date.now();
  #hasPlayed = false;

  /** Counts as one play, however many lessons follow. */
  onPlaybackStart(id: Id): void {
    if (this.#hasPlayed) return;
    this.#hasPlayed = true;
    this.#startTime = Date.now();
    void api.play({ value: id });
  }

  /** `played` is empty where nothing has played, or has come to its end. A course that never came is none to record. */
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
