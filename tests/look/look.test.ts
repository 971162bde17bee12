import { afterAll, beforeAll, expect, it } from "vitest";
import { App } from "../support/App";
import { listScreens, lookAt } from "./lookAt";

let app: App;

beforeAll(async () => {
  app = await App.start();
});

afterAll(() => app.close());

it("opens every built screen without an error", async () => {
  const screens = await listScreens(app.page, app.address);
  const wrong = [];
  for (const { name } of screens.filter(({ isBuilt }) => isBuilt)) {
    const { problems } = await lookAt(app.page, name, app.errors);
    if (problems.length > 0) wrong.push({ name, problems });
  }
  expect(wrong).toEqual([]);
}, 300_000);
