import { memo, useEffect, useState } from "react";
import { createNavigator } from "./createNavigator";
import type { OpenScreen } from "./navigationState";
import { registry } from "./registry";
import { ScreenGuard } from "./ScreenGuard";
import { stage } from "./Stage";

interface Props {
  screen: OpenScreen;
}

/** The screen itself. Wherever it moves and whatever covers it, it is not drawn again for that. */
export const ScreenContent = memo(
  ({ screen }: Props) => {
    useEffect(() => () => stage.forget(screen.id), [screen.id]);
    return (
      <ScreenGuard screen={screen}>
        <Registered screen={screen} />
      </ScreenGuard>
    );
  },
  (before, after) => before.screen.id === after.screen.id,
);

function Registered({ screen }: Props) {
  const [navigator] = useState(() => createNavigator(stage, screen));
  const registered = registry.get(screen.name);
  if (!registered) throw new Error(`No screen is registered as "${screen.name}".`);
  const { component: Component, store, provider: Provider } = registered;
  return (
    <Provider store={store}>
      <Component {...screen.props} navigator={navigator} />
    </Provider>
  );
}
