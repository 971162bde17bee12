import { deviceEvents } from "@/native/deviceEvents";
import { PushModule } from "@/native/platform/PushModule";

type Handler = (message: unknown) => void;

/** The push service's result of an alias or tag operation. */
export interface PushResult {
  success: boolean;
  message: string;
}

type Completion = (success: boolean, message: string) => void;

/**
 * Creates the app's interface to the push service: its three events, aliases and tags. If `module` is null, no events
 * arrive and the operations fail, but the app still runs.
 */
export function createPushBridge(module: typeof PushModule | null) {
  const subscribe = (event: string | undefined) => (handler: Handler) => (event ? deviceEvents.on(event, handler) : () => {});

  const settled = (start: (service: typeof PushModule, done: Completion) => void) =>
    new Promise<PushResult>((resolve, reject) => {
      if (module) start(module, (success, message) => resolve({ success, message }));
      else reject(new Error("module not exist"));
    });

  return {
    didOtherDeviceLogin: subscribe(module?.DidOtherDeviceLogin),
    didReceiveMessage: subscribe(module?.DidReceiveMessage),
    didOpenMessage: subscribe(module?.DidOpenMessage),
    addEventListener: (event: string, handler: Handler) => deviceEvents.on(event, handler),

    addAlias: module?.addAlias ?? null,
    removeAlias: module?.removeAlias ?? null,
    addTag: module?.addTag ?? null,
    updateTag: module?.updateTag ?? null,
    removeTag: module?.removeTag ?? null,

    initKey: (keys: { appKey: string; secretKey: string }) => module?.initKey(keys.appKey, keys.secretKey),
    alias: (alias: string, type: string) => settled((service, done) => service.addAlias(alias, type, done)),
    delAlias: (alias: string, type: string) => settled((service, done) => service.removeAlias(alias, type, done)),
    tag: (tags: string[], type: string) => settled((service, done) => service.updateTag(tags, type, done)),
  };
}

export const pushBridge = createPushBridge(PushModule);
