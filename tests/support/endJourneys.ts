import { afterAll, afterEach } from "vitest";
import { closeSharedBrowser } from "./browser";
import { takePageLog } from "./pageLog";

// Prints the log of a failed test, because a failure on a busy machine may be hard to reproduce.
afterEach(({ task }) => {
  const log = takePageLog();
  if (log && task.result?.state === "fail") console.log(log);
});

afterAll(closeSharedBrowser);
