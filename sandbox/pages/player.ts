import type { Recording } from "../seed/recordings";

/** Returns a player for a recording. A video shows the picture until it starts. A sound recording has the picture above its player. */
export function player({ path }: Pick<Recording, "path">, picture: string): string {
  if (path.endsWith(".mp4"))
    return `<video class="cover" controls playsinline preload="metadata" poster="${picture}" src="${path}"></video>`;
  return `<img class="cover" src="${picture}" alt=""><audio class="sound" controls preload="metadata" src="${path}"></audio>`;
}
