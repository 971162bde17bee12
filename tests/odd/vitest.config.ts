import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import app from "../../vite.config.ts";

/** How many screens are tried at once. PHONES=2 leaves the machine to others. */
const shares = Number(process.env.PHONES) || Math.max(2, availableParallelism() - 2);

const { plugins, resolve } = app;

/** `npm run odd:fields`: each share of the screens has a process, a page and a platform of its own. */
export default defineConfig({
  root: fileURLToPath(new URL("../..", import.meta.url)),
  plugins,
  resolve,
  test: {
    projects: Array.from({ length: shares }, (_, share) => ({
      extends: true,
      test: {
        name: String(share + 1),
        environment: "happy-dom",
        include: ["tests/odd/fields.ts"],
        env: { SHARE: String(share), SHARES: String(shares) },
        testTimeout: 600_000,
      },
    })),
  },
});
