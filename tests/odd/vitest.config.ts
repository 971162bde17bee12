import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import app from "../../vite.config.ts";

/** The number of processes among which the screens are divided. Set the variable PHONES to use fewer. */
const shares = Number(process.env.PHONES) || Math.max(2, availableParallelism() - 2);

const { plugins, resolve } = app;

/** The configuration of `npm run odd:fields`, `odd:recover` and `odd:submit`. Each process has a page and a sandbox of its own. */
export default defineConfig({
  root: fileURLToPath(new URL("../..", import.meta.url)),
  plugins,
  resolve,
  test: {
    silent: true,
    projects: Array.from({ length: shares }, (_, share) => ({
      extends: true,
      test: {
        name: String(share + 1),
        environment: "happy-dom",
        include: ["tests/odd/{fields,recover,submit}.ts"],
        env: { SHARE: String(share), SHARES: String(shares) },
        testTimeout: 600_000,
      },
    })),
  },
});
