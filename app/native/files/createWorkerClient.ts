import { createSignal } from "../createSignal";

export interface WorkerRequest {
  send(message: unknown): void;
  end(): void;
}

/** Sends a request to the worker, and calls `onAnswer` for each reply until `end` is called. */
export type WorkerClient<Request, Answer> = (
  request: Request,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: Error) => void,
) => WorkerRequest;

/**
 * Creates a client for a worker, which starts with the first request. Each request has its own channel, so that replies need no
 * ids. If the worker fails, all current requests fail, and the next request starts a new worker.
 */
export function createWorkerClient<Request, Answer>(start: () => Worker): WorkerClient<Request, Answer> {
  const failed = createSignal<Error>();
  let worker: Worker | undefined;

  const started = () => {
    const fresh = start();
    fresh.addEventListener("error", (event) => {
      event.preventDefault();
      fresh.terminate();
      worker = undefined;
      failed.emit(new Error(event.message || "后台任务无法启动"));
    });
    return fresh;
  };

  return (request, onAnswer, onFailure) => {
    const { port1, port2 } = new MessageChannel();
    const end = () => {
      unsubscribe();
      port1.close();
    };
    const unsubscribe = failed.subscribe((error) => {
      end();
      onFailure(error);
    });
    port1.addEventListener("message", ({ data }: MessageEvent<Answer>) => onAnswer(data));
    port1.start();
    worker ??= started();
    worker.postMessage(request, [port2]);
    return { send: (message) => port1.postMessage(message), end };
  };
}
