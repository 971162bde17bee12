import { DrawerListMenu } from "./DrawerListMenu";

const options = ["全部客户", "已投客户", "营销线索客户", "本月生日客户"].map((title) => ({ title }));

export default {
  客户分类: (
    <div style={{ width: "80%", height: 360, background: "#fff" }}>
      <DrawerListMenu title="客户分类" options={options} current={{ index: 1 }} />
    </div>
  ),
};
