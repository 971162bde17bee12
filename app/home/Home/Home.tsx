import { image, screenName } from "@/common";
import type { TabProps } from "@/common/tabModel";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { HSpaceing, Screen, Setting } from "@/uiKit";

const AVATAR_SIZE = 40;

/** The first tab. So far it shows who is signed in and leads to the adviser's own settings. */
export class Home extends Screen<Partial<TabProps>> {
  constructor(props: Home["props"]) {
    super(props);
    this.inital({ showTab: true, scrollEnabled: false, codePushEnabled: true });
  }

  override onNavigatorEvent({ id }: NavigatorEvent): void {
    if (id === "backPress") this.exitApp();
    // The adviser may have changed name or picture since.
    if (id === "didAppear") void this.getUser();
  }

  override renderBody() {
    const { user } = this.state;
    if (!user) return null;
    const icon = { uri: user.pictureUrl || image.profile.defaultAvatar, width: AVATAR_SIZE, height: AVATAR_SIZE };
    return (
      <>
        {HSpaceing}
        <Setting
          type="button"
          item={{ icon, name: user.name, value: "个人信息" }}
          onPress={() => this.pushModal(screenName.USER_PROFILE)}
        />
        {this.renderEmpty({ source: image.blank.product, title: "敬请期待" })}
      </>
    );
  }
}
