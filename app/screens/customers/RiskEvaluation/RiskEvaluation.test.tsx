import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { RiskEvaluation } from "./RiskEvaluation";

it("marks all chosen answers, and shows unanswered questions, too", async () => {
  const options = ["存款", "债券", "股票"].map((description, id) => ({ id, description }));
  const investorQuestionList = [
    { description: "投资经验？", options, answerIds: [0, 2] },
    { description: "年龄？", options },
    { description: "其他？" },
  ];
  vi.spyOn(api, "getEvaluationResult").mockResolvedValue({ success: true, data: { riskName: "平衡型", investorQuestionList } });
  await renderAsync(<RiskEvaluation customerId={500001} />);
  expect(dom.getAllByAltText("已选").map((mark) => mark.parentElement!.textContent)).toEqual(["存款", "股票"]);
  expect(dom.getAllByRole("heading", { level: 2 }).map(({ textContent }) => textContent)).toEqual(["投资经验？", "年龄？", "其他？"]);
});
