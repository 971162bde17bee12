import { ImModule } from "@/native/chat/ImModule";
import type { ImPartner } from "@/net/records/ImConversation";

export const isGroup = ({ convType }: ImPartner): boolean => convType === ImModule.TIM_GROUP;

/** How the platform's calls name whom the adviser talks with. */
export const partnerFields = (partner: ImPartner) => (isGroup(partner) ? { groupId: partner.sender } : { toIdentifier: partner.sender });
