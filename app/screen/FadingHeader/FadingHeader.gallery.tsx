import { FadingHeader } from "./FadingHeader";

const at = (offset: number) => (
  <div style={{ position: "relative", height: 50, background: "linear-gradient(90deg, #234, #9bd)" }}>
    <FadingHeader ref={(header) => header?.setScrollOffset(offset)} title="家庭资产配置十讲" onBack={() => {}} />
  </div>
);

export default { 还没有滚动: at(0), 滚动到一半: at(86), 头部已经滚出去: at(300) };
