import { createWorkerClient } from "@/native/files/createWorkerClient";
import type { DatabaseAnswer } from "./databaseWorker";
import type { RunStatements, Statement } from "./Statement";

const line = createWorkerClient<readonly Statement[], DatabaseAnswer>(
  () => new Worker(new URL("./databaseWorker.ts", import.meta.url), { type: "module" }),
);

export const runInWorker: RunStatements = (statements) =>
  new Promise((resolve, reject) => {
    const onAnswer = (answer: DatabaseAnswer) => {
      conversation.end();
      if ("rows" in answer) resolve(answer.rows);
      else reject(new Error(answer.error));
    };
    const conversation = line(statements, onAnswer, reject);
  });
