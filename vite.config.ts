import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";

export default defineConfig({
  plugins: [react()],
  resolve: { alias: { "@": new URL("./app", import.meta.url).pathname } },
  build: { outDir: "dist", chunkSizeWarningLimit: 3000 },
  test: {
    environment: "happy-dom",
    include: ["{app,sandbox}/**/*.test.{ts,tsx}"],
    restoreMocks: true,
  },
});
