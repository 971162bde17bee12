import { env, postV2Api } from "@/common/env";
import type { Call } from "@/net/call";
import { catalogue } from "@/net/catalogue";
import { insurancePath } from "../http/paths";

export type CallName = keyof typeof catalogue;

/** A call's declaration without the types of its parameters. */
export type AnyCall = Call<never[]>;

export interface Route {
  /** Several calls may share an address. */
  names: CallName[];
  call: AnyCall;
  method: "GET" | "POST";
  /** For `v2` calls, the gateway's path and the interface's name. For all others, the parts of the path between the slashes. */
  parts: string[];
}

type Base = Exclude<keyof typeof env.kro, "config">;

const transportBases = {
  postV1: "service",
  postV3: "leadsApi",
  postV4: "insApi",
  get: "leadsApi",
  postMultipart: "service",
} as const;

/** The path of each service, without the host. */
const basePaths = (["service", "leadsApi", "insApi", "geneApi", "recoApi", "dataApi", "zvkgApi"] as const).map(pathOf);

const gatewayPaths = new Set<string>(Object.values(postV2Api));

/** Paths with fewer parameters come first, because a path with more parameters may match the same address. */
const routes = collectRoutes();

function collectRoutes(): Route[] {
  const found = new Map<string, Route>();
  for (const [name, declared] of Object.entries(catalogue)) {
    const call = declared as unknown as AnyCall;
    const method = call.transport === "get" ? "GET" : "POST";
    for (const parts of partsOf(call)) {
      const key = [method, ...parts].join("/");
      const route = found.get(key) ?? { names: [], call, method, parts };
      route.names.push(name as CallName);
      found.set(key, route);
    }
  }
  const countParameters = ({ parts }: Route) => parts.filter(isParameter).length;
  return [...found.values()].toSorted((a, b) => countParameters(a) - countParameters(b));
}

function partsOf({ transport, path, options }: AnyCall): string[][] {
  if (transport === "postV2") return [[postV2Api[options.prefix ?? "sop"], String(path)]];
  const base = pathOf(options.base ?? transportBases[transport]);
  return (typeof path === "string" ? [path] : path.routes).map((route) => split(`${base}/${route.split("?")[0]}`));
}

function pathOf(base: Base): string {
  // The app's settings aren't loaded here, so `env` has no address of the insurance service.
  const address = base === "insApi" ? insurancePath : (env.kro[base] ?? "/");
  return `/${split(new URL(address, "http://localhost").pathname).join("/")}`;
}

function split(path: string): string[] {
  return path.split("/").filter(Boolean);
}

function isParameter(part: string): boolean {
  return part.startsWith(":");
}

export const isGateway = (path: string) => gatewayPaths.has(path);

export const isPlatformPath = (path: string) => isGateway(path) || basePaths.some((base) => path.startsWith(`${base}/`));

/** Returns the path after the base path of its service. */
export function nameAt(path: string): string {
  return path.slice(basePaths.find((base) => path.startsWith(`${base}/`))?.length ?? 0);
}

export function findGatewayRoute(path: string, interfaceName: string): Route | undefined {
  return routes.find(({ parts }) => parts[0] === path && parts[1] === interfaceName);
}

export function findRoute(method: string, path: string): Route | undefined {
  const requested = split(path);
  return routes.find(
    ({ method: own, parts }) =>
      own === method && parts.length === requested.length && parts.every((part, index) => isParameter(part) || part === requested[index]),
  );
}

/** Returns the values of a path's parameters. For example, `id` is "7" if the route is "/course/:id" and the path "/course/7". */
export function valuesIn(path: string, { parts }: Route): Record<string, string> {
  const requested = split(path);
  return Object.fromEntries(
    parts.flatMap((part, index) => (isParameter(part) ? [[part.slice(1), decodeURIComponent(requested[index]!)]] : [])),
  );
}
