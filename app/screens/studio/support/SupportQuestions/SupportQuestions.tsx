import type { CSSProperties } from "react";
import { api, listOf, screenName, textOf, theme } from "@/common";
import type { QuestionType } from "@/net/calls/configuration";
import { Card, HSpaceing, Screen } from "@/uiKit";

/** As the row's value it may take the whole line. */
const questionStyle: CSSProperties = { flex: 1, color: theme.color.title, textAlign: "left" };

/** What advisers often ask, by subject. */
export class SupportQuestions extends Screen<{}, { types?: QuestionType[] }> {
  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: types } = await this.untilLoaded(api.getListQuestion, { token: this.token });
    this.setState({ types });
  }

  override renderBody() {
    const { types } = this.state;
    if (types?.length === 0) return this.renderEmpty({ title: "暂无内容" });
    return types?.map(({ typeName, commonQuestionList }, index) => (
      <div key={index}>
        {HSpaceing}
        <Card
          type="setting"
          header={{ title: textOf(typeName) || "-", nameStyle: { color: theme.color.subTitle } }}
          data={{
            data: listOf(commonQuestionList).map(({ question, answer }) => ({
              value: textOf(question) || "-",
              valueStyle: questionStyle,
              onPress: () => this.pushModal(screenName.STUDIO_SUPPORT_QUESTION_DETAIL, { answer: textOf(answer) ?? "" }),
            })),
          }}
        />
      </div>
    ));
  }
}
