import { afterAll, afterEach } from "vitest";
import { closeSharedBrowser } from "./browser";
import { takePageLog } from "./pageLog";

// Adds the log to the error of a failed test, because a failure on a busy machine may be hard to reproduce.
afterEach(({ task }) => {
  const log = takePageLog();
  const error = task.result?.errors?.[0];
  if (error) error.message += `\n${log}`;
});

afterAll(closeSharedBrowser);
