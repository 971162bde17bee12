import { api, image } from "@/common";
import type { Id } from "@/net/records/Id";
import type { RiskQuestion } from "@/net/records/RiskEvaluation";
import { Screen } from "@/uiKit";
import styles from "./RiskEvaluation.module.css";

export interface RiskEvaluationParams {
  /** The customer's account: `investorId` of the customer record. */
  customerId: Id;
}

/** A customer's risk level, and their answers to the questions that it is based on. */
export class RiskEvaluation extends Screen<RiskEvaluationParams> {
  readonly #evaluation = this.requiredQuery(() => api.getEvaluationResult({ value: this.props.customerId }));

  override renderBody() {
    const { data } = this.#evaluation;
    if (!data) return null;
    return (
      <div className={styles.panel}>
        <section className={styles.risk}>
          该客户风险承受能力为
          <strong>{data.riskName}</strong>
        </section>
        {data.investorQuestionList?.map((question, index) => (
          <Question key={index} {...question} />
        ))}
      </div>
    );
  }
}

const Question = ({ description, options = [], answerIds = [] }: RiskQuestion) => (
  <section>
    <h2>{description}</h2>
    <ul>
      {options.map(({ id, description: text }) => {
        const isChosen = answerIds.includes(id);
        return (
          <li key={id}>
            <img src={isChosen ? image.icon.check : image.icon.uncheck} alt={isChosen ? "已选" : ""} />
            {text}
          </li>
        );
      })}
    </ul>
  </section>
);
