import { memo, useEffect, useState } from "react";
import { createNavigator } from "./createNavigator";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { registry } from "./registry";
import { ScreenGuard } from "./ScreenGuard";
import { useScreenCode } from "./useScreenCode";

interface Props {
  screen: OpenScreen;
}

/** Renders a screen. Doesn't render it again when it moves or is covered. */
export const ScreenContent = memo(
  ({ screen }: Props) => {
    useEffect(() => () => navigationStore.removeScreen(screen.id), [screen.id]);
    return (
      <ScreenGuard screen={screen}>
        <Registered screen={screen} />
      </ScreenGuard>
    );
  },
  (before, after) => before.screen.id === after.screen.id,
);

function Registered({ screen }: Props) {
  const [navigator] = useState(() => createNavigator(navigationStore, screen));
  const registered = registry.get(screen.name);
  if (!registered) throw new Error(`No screen is registered as "${screen.name}".`);
  const { code, store, provider: Provider } = registered;
  const { component: Component, hasFailed, retry } = useScreenCode(screen, code);
  const StandIn = code.onDemand?.standIn;
  // `LoadingScreen` shows a back arrow if `showType` is set. The lock must not have one.
  const showType = screen.style.staysInFront ? { showType: undefined } : {};
  return (
    <Provider store={store}>
      {Component ? (
        <>
          <Component {...screen.props} navigator={navigator} />
          <MountReporter id={screen.id} />
        </>
      ) : (
        StandIn && <StandIn {...screen.props} {...showType} navigator={navigator} hasFailed={hasFailed} onRetry={retry} />
      )}
    </Provider>
  );
}

/** Reports that the screen has been mounted. It is placed after the screen's component, whose effects therefore run first. */
function MountReporter({ id }: { id: number }): null {
  useEffect(() => navigationStore.screenMounted(id), [id]);
  return null;
}
