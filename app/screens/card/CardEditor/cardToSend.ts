import type { CardRecord, MyInfo } from "@/net/calls/adviser";

/** The whole card as it was loaded, and over it what the adviser has edited since. */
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
  };
  // The older business card shows the enterprise's address alone.
  return card.cardEnterpirseAddress ? { ...card, enterpirseAddress: card.cardEnterpirseAddress } : card;
}
