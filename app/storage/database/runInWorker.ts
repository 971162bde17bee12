/*
 * Sends a batch of statements to the database worker and turns its single reply into a promise of
 * rows or an error.
 */
import { createWorkerClient } from "@/native/files/createWorkerClient";
import type { DatabaseReply } from "./databaseWorker";
import type { RunStatements, Statement } from "./Statement";

const sendToWorker = createWorkerClient<readonly Statement[], DatabaseReply>(
  () => new Worker(new URL("./databaseWorker.ts", import.meta.url), { type: "module" }),
);

export const runInWorker: RunStatements = (statements) =>
  new Promise((resolve, reject) => {
    const onReply = (reply: DatabaseReply) => {
      conversation.end();
      if ("rows" in reply) resolve(reply.rows);
      else reject(new Error(reply.error));
    };
    // `onReply` reads `conversation`, so a reply may only arrive after this call has returned.
    const conversation = sendToWorker(statements, onReply, reject);
  });
