import { api, screenName, theme, asString } from "@/common";
import type { SettingEntry } from "@/components/Setting/SettingProps";
import { Card, HSpaceing, Screen } from "@/uiKit";

interface Desk {
  deptName: string;
  mobile: string;
}

/** Lists the telephone numbers of the support desks, and opens the common questions. */
export class Support extends Screen {
  readonly #desks = this.requiredQuery(() => api.getListSupport());

  #deskRow({ deptName, mobile }: Desk): SettingEntry {
    const number = asString(mobile);
    return {
      name: asString(deptName) || "-",
      value: number || "-",
      valueStyle: { color: theme.color.primary },
      // Long numbers must not be cut off, because advisers may dial them on another phone.
      numberOfLines: 2,
      indicator: { visible: false },
      onPress: number ? () => this.call(number) : undefined,
    };
  }

  override renderBody() {
    const { data: desks } = this.#desks;
    if (!desks) return null;
    const questions = { name: "常见问题", onPress: () => this.pushModal(screenName.STUDIO_SUPPORT_QUESTION_LIST) };
    return (
      <>
        {HSpaceing}
        <Card
          type="setting"
          header={{ title: "联系远程坐席", nameStyle: { color: theme.color.subTitle } }}
          data={{ data: [desks.map((desk) => this.#deskRow(desk)), [questions]] }}
        />
      </>
    );
  }
}
