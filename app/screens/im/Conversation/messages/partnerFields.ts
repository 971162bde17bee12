import { ImModule } from "@/native/chat/ImModule";
import type { ImPartner } from "@/net/records/ImConversation";

export const isGroup = ({ convType }: ImPartner): boolean => convType === ImModule.TIM_GROUP;

/** Returns the parameter of server calls that identifies the partner. */
export const partnerFields = (partner: ImPartner) => (isGroup(partner) ? { groupId: partner.sender } : { toIdentifier: partner.sender });
