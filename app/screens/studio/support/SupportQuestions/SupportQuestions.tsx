/*
 * Loads the subjects together with their questions and answers in one request, and shows a card
 * for each subject. Pressing a question hands its answer to the next screen as a parameter.
 */
import type { CSSProperties } from "react";
import { api, image, asArray, screenName, theme, asString } from "@/common";
import { Card, HSpaceing, Screen } from "@/uiKit";

/** Makes the question, which is the row's value, as wide as the row. */
const questionStyle: CSSProperties = { flex: 1, color: theme.color.title, textAlign: "left" };

/** Lists common questions by subject. */
export class SupportQuestions extends Screen {
  readonly #types = this.requiredQuery(() => api.getListQuestion({ token: this.token }));

  override renderBody() {
    const { data: types } = this.#types;
    // Only a loaded, empty list shows the message. Before the data arrives `types` is undefined,
    // so this test fails and the `map` below returns undefined, which renders nothing.
    if (types?.length === 0) return this.renderEmpty({ source: image.icon.empty, title: "暂无内容" });
    return types?.map(({ typeName, commonQuestionList }, index) => (
      <div key={index}>
        {HSpaceing}
        <Card
          type="setting"
          header={{ title: asString(typeName) || "-", nameStyle: { color: theme.color.subTitle } }}
          data={{
            data: asArray(commonQuestionList).map(({ question, answer }) => ({
              value: asString(question) || "-",
              valueStyle: questionStyle,
              // Passes an empty text if `asString` gives null or undefined.
              onPress: () => this.pushModal(screenName.STUDIO_SUPPORT_QUESTION_DETAIL, { answer: asString(answer) ?? "" }),
            })),
          }}
        />
      </div>
    ));
  }
}
