import { useEffect, useEffectEvent, useState } from "react";
import { api, global, userStorage } from "@/common";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";

type CardHolder = Partial<User>;

/**
 * The signed-in adviser as the business card shows them: at once what the phone knows, then what the server says,
 * and whatever is changed on the card's own screens.
 */
export function useCardHolder(onFailure?: () => void): CardHolder {
  const [holder, setHolder] = useState<CardHolder>(userStorage.context ?? {});
  const fail = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    const change = (told: CardHolder = {}) => setHolder((known) => ({ ...known, ...told }));
    let isThere = true;
    void loadHolder().then(({ told, hasFailed }) => {
      if (!isThere) return;
      change(told);
      if (hasFailed) fail();
    });
    const stops = [
      deviceEvents.on(global.UPDATE_CARD_SUCCESS_NOTIFICATION, (event) => change((event as { newUser?: User }).newUser)),
      deviceEvents.on(global.CHANGE_CARD_STYLE_NOTIFICATION, (event) => change({ style: (event as { cardStyle: number }).cardStyle })),
    ];
    return () => {
      isThere = false;
      for (const stop of stops) stop();
    };
  }, []);
  return holder;
}

/** Asks the server, and keeps on the phone what it says of the adviser, as long as that adviser is signed in. */
async function loadHolder(): Promise<{ told?: CardHolder; hasFailed: boolean }> {
  const [{ success, data }, company] = await Promise.all([api.getMyInfo(), api.getCompanyDetail()]);
  const companyData = company.success ? company.data : undefined;
  const hasFailed = !success || !company.success;
  if (!success || !data) return { told: companyData && { companyData }, hasFailed };
  const change = await store.dispatch(globalActions.userActions.reset({ ...data, companyData }));
  return { told: change?.data ?? undefined, hasFailed };
}
