export interface Conversation {
  send(message: unknown): void;
  end(): void;
}

/** Opens a conversation: the request goes out at once, every answer reaches `onAnswer`. */
export type WorkerLine<Request, Answer> = (
  request: Request,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: Error) => void,
) => Conversation;

/**
 * The line to a worker that starts with the first request. Each request has a channel of its own, so that
 * answers need no numbers. A worker that breaks ends all its conversations; the next one starts it anew.
 */
export function createWorkerClient<Request, Answer>(start: () => Worker): WorkerLine<Request, Answer> {
  const failures = new Set<(error: Error) => void>();
  let worker: Worker | undefined;

  const started = () => {
    const fresh = start();
    fresh.addEventListener("error", (event) => {
      event.preventDefault();
      fresh.terminate();
      worker = undefined;
      for (const fail of failures) fail(new Error(event.message || "后台任务无法启动"));
    });
    return fresh;
  };

  return (request, onAnswer, onFailure) => {
    const { port1, port2 } = new MessageChannel();
    const end = () => {
      failures.delete(fail);
      port1.close();
    };
    const fail = (error: Error) => {
      end();
      onFailure(error);
    };
    failures.add(fail);
    port1.addEventListener("message", ({ data }: MessageEvent<Answer>) => onAnswer(data));
    port1.start();
    worker ??= started();
    worker.postMessage(request, [port2]);
    return { send: (message) => port1.postMessage(message), end };
  };
}
