import { api, changeEnvDomain, entStorage, env, global, screenName, storage } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { navigation } from "@/navigation/navigation";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Screen } from "@/uiKit";
import { whiteStatusBar } from "../parts/FormHeader";
import { resetServerAddresses } from "../parts/resetServerAddresses";
import { signOutPreviousUser } from "../parts/signOutPreviousUser";
import { storeOrShowError } from "../parts/storeOrShowError";
import { EnterpriseChoice } from "./EnterpriseChoice";

/** The enterprise in the build's settings has only a code and a name. The server returns the rest. */
type KnownEnterprise = Pick<EnterpriseInfo, "shortCode"> & Partial<EnterpriseInfo>;

const isComplete = (ent: KnownEnterprise): ent is EnterpriseInfo => Boolean(ent.domainAddr && ent.investorAddr);

/** The first screen of the Plexa edition, on which advisers confirm their enterprise before they sign in. */
export class EnterpriseCode extends Screen<{}, { ent: KnownEnterprise; loading: boolean }> {
  static override navigatorStyle = whiteStatusBar;
  static override readonly screenOptions: ScreenOptions = { showHeader: false, codePushEnabled: true, opensPhoneLinks: false };

  constructor(props: EnterpriseCode["props"]) {
    super(props);
    this.state = { ...this.state, ent: buildConfig.plexa ?? { shortCode: "" }, loading: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // After an expired sign-in, the app still uses the enterprise's addresses, which can't look up other enterprises.
    resetServerAddresses();
    void this.fetch();
  }

  /**
   * Switches back to the app's own servers when the screen appears, because they look up the short codes. Also signs out,
   * because an enterprise's token must not be sent to these servers.
   */
  override onNavigatorEvent(event: NavigatorEvent): void {
    if (event.id === "didAppear") {
      resetServerAddresses();
      if (env.isPlexa) void signOutPreviousUser();
    }
    super.onNavigatorEvent(event);
  }

  async fetch(): Promise<void> {
    const latest = await entStorage.getDefault();
    if (latest) this.setState({ ent: latest });
    else await this.#lookUp();
    this.setState({ loading: false });
  }

  /** Loads the rest of the shown enterprise. Returns undefined if that fails, or if the adviser has chosen another one meanwhile. */
  async #lookUp(): Promise<EnterpriseInfo | undefined> {
    const { ent } = this.state;
    const { data } = await this.callServer(api.getEnterpriseInfoByShortCode, { shortCode: ent.shortCode });
    if (!data || this.state.ent !== ent) return undefined;
    this.setState({ ent: data });
    return data;
  }

  /** Opens the sign-in, which needs both addresses of the enterprise. */
  readonly #goTologin = this.oneAtATime(async () => {
    const { ent } = this.state;
    const chosen = isComplete(ent) ? ent : await this.#lookUp();
    // While the enterprise was loading, the adviser may have opened the search for another one.
    if (!chosen || !isComplete(chosen) || !this.isInFront) return;
    if (!(await storeOrShowError(this, storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, chosen)))) return;
    // Signs out an adviser under review, because their token must not be sent to another enterprise.
    await store.dispatch(globalActions.userActions.logoutSuccess());
    // Waits for a running transition, because the `didAppear` at its end resets the addresses.
    navigation.afterTransition(() => void (env.kro = changeEnvDomain(chosen).kro));
    this.pushModal(screenName.USER_LOGIN);
  });

  readonly #onRefresh = async () => {
    const chosen = await storage.get<EnterpriseInfo>(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
    if (chosen) this.setState({ ent: chosen });
  };

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { ent, loading } = this.state;
    return (
      <EnterpriseChoice
        name={ent.shortBy}
        logo={ent.logo}
        onConfirm={() => void this.#goTologin()}
        onChange={loading ? undefined : () => this.pushModal(screenName.USER_ENTERPRISE_SEARCH, { onRefresh: this.#onRefresh })}
      />
    );
  }
}
