import { enumType } from "@/common/enumType";
import type { ScreenExamples } from "@/navigation/ScreenExamples";

const { CONSULTING_SERVICE } = enumType.MessageType;

export const examples: ScreenExamples<"home"> = {
  "home.message.appointments.list": { remindType: CONSULTING_SERVICE, title: "咨询服务预约" },
};
