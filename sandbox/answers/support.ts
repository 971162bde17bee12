import type { configuration as calls } from "@/net/calls/configuration";
import { answersFor } from "./answersFor";

export const support = answersFor<typeof calls>({
  getListSupport: (_sent, { state }) => state.supportDesks.map(({ name, phone }) => ({ deptName: name, mobile: phone })),

  getListQuestion: (_sent, { state }) =>
    state.questionTypes.map(({ name, questions }, type) => ({
      typeName: name,
      commonQuestionList: questions.map(({ text, answer }, index) => ({ id: 100 * (type + 1) + index, question: text, answer })),
    })),
});
