import { afterAll, afterEach } from "vitest";
import { closeSharedBrowser } from "./browser";
import { takePageLog } from "./pageLog";

// A journey that failed on a busy machine may not fail again: so what happened is told with it.
afterEach(({ task }) => {
  const course = takePageLog();
  if (course && task.result?.state === "fail") console.log(course);
});

afterAll(closeSharedBrowser);
