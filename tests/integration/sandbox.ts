import { once } from "node:events";
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { withSettings } from "@/native/build/appPage";
import { settingsFor } from "@sandbox/settings";

const page = `<script type="application/json" id="build-config">{}</script><div id="app"></div>`;

const servers = [createServer(), createServer()] as const;
const ports = { app: await listen(servers[0]), pages: await listen(servers[1]) };
const [appOrigin, pagesOrigin] = [`http://localhost:${ports.app}`, `http://localhost:${ports.pages}`];

// Inserts the app's settings into the page before the sandbox loads. The sandbox imports modules of the app that read them at once.
document.body.innerHTML = withSettings(page, settingsFor({ requested: appOrigin, appOrigin, pagesOrigin }, "kro", ""));
const { Sandbox } = await import("@sandbox/Sandbox");
const { seed } = await import("@sandbox/seed");

const sandbox = new Sandbox({ edition: "kro", log: () => {} });
sandbox.ports = ports;
for (const server of servers) server.on("request", sandbox.listener);

/** Returns the sandbox's current records, such as `sandboxState().customers`. */
export const sandboxState = () => sandbox.platform.state;

const records = seed();

/** Restores the initial records, with the same dates and times for every test. The adviser stays signed in. */
export function resetRecords(): void {
  Object.assign(sandbox.platform.state, structuredClone(records));
}

/** Starts a server that doesn't keep the process alive, and returns its port. */
async function listen(server: Server): Promise<number> {
  server.listen(0, "127.0.0.1").unref();
  await once(server, "listening");
  return (server.address() as AddressInfo).port;
}
