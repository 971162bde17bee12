import type { AllOf } from "@/common/AllOf";
import type { CardRecord, MyInfo } from "@/net/calls/adviser";

/** Returns the loaded card with the edits. `customerNum` is only sent if it was edited. */
export function cardToSend(loaded: Partial<MyInfo>, edited: CardRecord): CardRecord {
  const { introduction, specialty, weChatID, displayCusNum, pictureUrl, email, honors, assetsManagement, positionDesc } = loaded;
  const { enterpirseName, enterpirseAddress, cardEnterpirseAddress } = loaded;
  const card: CardRecord = {
    introduction,
    specialty,
    weChatID,
    displayCusNum,
    pictureUrl,
    email,
    enterpirseAddress,
    cardEnterpirseAddress,
    honors,
    assetsManagement,
    positionDesc,
    enterpirseName,
    ...edited,
  } satisfies AllOf<Omit<CardRecord, "customerNum">>;
  // Copies the address to `enterpirseAddress`, because the older business card only shows that field.
  return card.cardEnterpirseAddress ? { ...card, enterpirseAddress: card.cardEnterpirseAddress } : card;
}
