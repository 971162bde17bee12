/*
 * Shows `MenuBar` with a menu, with a note, and on its own with several menus. `Page` keeps the
 * chosen order and the open menu in its state: a press in the bar toggles the menu, and a choice
 * stores the order and closes it.
 */
import { useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { OrderMenu } from "../OrderMenu/OrderMenu";
import { MenuArea } from "./MenuArea";
import { MenuBar } from "./MenuBar";

const orders = [{ name: "签约日期" }, { name: "签约金额" }, { name: "到期日" }];
const frame = { display: "flex", flexDirection: "column", height: 260 } as const;

function Page({ note }: { note?: string }) {
  // The first order is the default. It is compared by identity, so `isInForce` becomes true for
  // any other entry of `orders`.
  const [order, setOrder] = useState(orders[0]);
  const [openMenu, setOpenMenu] = useState<"order" | undefined>("order");
  const close = () => setOpenMenu(undefined);
  const choose = (chosen: typeof order) => {
    setOrder(chosen);
    close();
  };
  return (
    <div style={frame}>
      <MenuBar
        menus={[{ key: "order", name: order!.name, isInForce: order !== orders[0] }]}
        openMenu={openMenu}
        onToggle={(menu) => setOpenMenu(openMenu ? undefined : menu)}
        note={note}
      >
        {!note && <BaseTouchable isRow>搜索</BaseTouchable>}
      </MenuBar>
      <MenuArea menu={openMenu && <OrderMenu options={orders} current={order} onChoose={choose} onDismiss={close} />}>
        <p style={{ padding: 14 }}>稳盈三号私募证券投资基金</p>
      </MenuArea>
    </div>
  );
}

const wide = ["全部投资服务", "签约日期", "签约金额", "到期日"];

/**
 * In the last entry `index < 2` marks the first two menus as active, and presses do nothing.
 */
export default {
  打开的菜单: <Page />,
  右边有总数: <Page note="共 128 人" />,
  四个菜单: <MenuBar menus={wide.map((name, index) => ({ key: name, name, isInForce: index < 2 }))} onToggle={() => {}} height={44} />,
};
