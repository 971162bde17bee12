import { Fragment } from "react";
import { env } from "@/common/env";
import { image } from "@/common/image";
import { screenName } from "@/common/screenName";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Button } from "@/components/Button/Button";
import { Divider } from "@/components/Divider/Divider";
import { HSpaceing } from "@/components/Divider/spacers";
import { Grid } from "@/components/Grid/Grid";
import { CELL_TYPE, Table, TABLE_TYPE, type TableRow } from "@/components/Table/Table";
import { alert } from "@/native/dialogs/alert";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { NavigationBar } from "../NavigationBar/NavigationBar";
import { Screen } from "../Screen";
import { StatusBar } from "../StatusBar/StatusBar";
import { BackItem } from "./BackItem";

const picture = image.tabs.college.normal;
const basicRow: TableRow = { cellType: CELL_TYPE.TYPE_BASIC, title: "测试", subTitle: "这是测试", avatar: picture, arrow: true };
const customRow = (title: string): TableRow => ({ cellType: CELL_TYPE.TYPE_CUSTOM, title });

interface ExampleState {
  section: TableRow[][];
  grid: { title: string; image: string }[];
}

/** An example for developers: a table, a grid, and a link to the example of a list. */
export class Example extends Screen<{}, ExampleState> {
  constructor(props: ScreenProps) {
    super(props);
    this.state = {
      ...this.state,
      section: [
        [basicRow, basicRow],
        [basicRow, basicRow],
        [customRow("登录"), customRow("自定义")],
      ],
      grid: Array.from({ length: 12 }, () => ({ title: "这是测试", image: picture })),
    };
  }

  override renderHeader() {
    const link = (text: string, onPress: () => void) => (
      <BaseTouchable style={{ minWidth: 44, color: "#fff", fontSize: 12, textAlign: "end" }} onPress={onPress}>
        {text}
      </BaseTouchable>
    );
    return (
      <>
        <StatusBar />
        <NavigationBar
          title="组件库"
          leftItem={<BackItem onPress={() => this.back()} />}
          rightItem={
            <>
              {link("video", () => this.showModal(screenName.EXAMPLE_VIDEO, { videoUrl: `${env.kro.baseH5}/media/market-review.mp4` }))}
              {link("flatList", () => this.showModal(screenName.EXAMPLE_FLATLIST))}
            </>
          }
        />
        <Divider />
      </>
    );
  }

  override renderBody() {
    const { section, grid } = this.state;
    return (
      <div style={{ background: "#fff" }}>
        {heading("section")}
        <Table
          type={TABLE_TYPE.TYPE_SECTION}
          data={section}
          renderItem={(_row, index, at) => at === 2 && customButtons[index]}
          itemClick={({ title = "" }) => alert(title)}
          renderSectionView={(index) => index !== 1 && heading(`我是Section${index}`)}
          renderSectionHeight={() => 40}
        />
        {heading("grid")}
        <Grid data={grid} count={5} onItemPress={({ title }) => alert(title)} />
      </div>
    );
  }
}

const heading = (text: string) => <div style={{ padding: 12 }}>{text}</div>;

const customButtons = [
  <Button key="login" onPress={() => alert("点击了退出登录")}>
    退出登录
  </Button>,
  <Fragment key="custom">
    {HSpaceing}
    <Button onPress={() => alert("这是自定义测试")}>这是自定义测试</Button>
  </Fragment>,
];
