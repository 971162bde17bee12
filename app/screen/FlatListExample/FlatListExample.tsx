import { Divider } from "@/components/Divider/Divider";
import { FlatList } from "@/components/FlatList/FlatList";
import { api } from "@/net/api";
import { BackItem } from "../Example/BackItem";
import { NavigationBar } from "../NavigationBar/NavigationBar";
import { Screen } from "../Screen";
import type { ScreenOptions } from "../ScreenOptions";
import { StatusBar } from "../StatusBar/StatusBar";

/** The account that the example signs in with, set at build time. If it isn't set, the list shows the platform's error message. */
const account = { mobile: import.meta.env.VITE_EXAMPLE_MOBILE ?? "", password: import.meta.env.VITE_EXAMPLE_PASSWORD ?? "" };

/** An example for developers: a list that loads its rows with a server call. */
export class FlatListExample extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderHeader() {
    return (
      <>
        <StatusBar />
        <NavigationBar title="FlatList" leftItem={<BackItem onPress={() => this.back()} />} />
        <Divider />
      </>
    );
  }

  override renderBody() {
    return (
      <div style={{ height: "100%" }}>
        <FlatList api={api.login} param={account} />
      </div>
    );
  }
}
