import { api, changeEnvDomain, entStorage, env, global, screenName, storage } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { navigation } from "@/navigation/navigation";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Screen } from "@/uiKit";
import { whiteStatusBar } from "../parts/FormHeader";
import { resetServerAddresses } from "../parts/resetServerAddresses";
import { signOutPreviousUser } from "../parts/signOutPreviousUser";
import { trySave } from "../parts/trySave";
import { EnterpriseChoice } from "./EnterpriseChoice";

/** The edition's own enterprise is known by code and name alone until the server has told the rest. */
type KnownEnterprise = Pick<EnterpriseInfo, "shortCode"> & Partial<EnterpriseInfo>;

const isComplete = (ent: KnownEnterprise): ent is EnterpriseInfo => Boolean(ent.domainAddr && ent.investorAddr);

/** Where the app begins when advisers of many enterprises use it: confirms the enterprise to sign in to. */
export class EnterpriseCode extends Screen<{}, { ent: KnownEnterprise; loading: boolean }> {
  static override navigatorStyle = whiteStatusBar;
  static override readonly frame = { showHeader: false, codePushEnabled: true, opensPhoneLinks: false };

  constructor(props: EnterpriseCode["props"]) {
    super(props);
    this.state = { ...this.state, ent: buildConfig.plexa ?? { shortCode: "" }, loading: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // The sign-in to an enterprise may have expired.
    resetServerAddresses();
    void this.fetch();
  }

  /** Short codes are looked up on the app's own platform, which must not get the token of an enterprise that was left. */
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

  async #lookUp(): Promise<EnterpriseInfo | undefined> {
    const { data } = await this.askServer(api.getEnterpriseInfoByShortCode, { shortCode: this.state.ent.shortCode });
    if (data) this.setState({ ent: data });
    return data;
  }

  /** Only with both of its addresses can anybody sign in to the enterprise. */
  readonly #goTologin = this.oneAtATime(async () => {
    const { ent } = this.state;
    const chosen = isComplete(ent) ? ent : await this.#lookUp();
    if (!chosen || !isComplete(chosen)) return;
    if (!(await trySave(this, storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, chosen)))) return;
    // An adviser whose account is under review has a token, which only their own enterprise may get.
    await store.dispatch(globalActions.userActions.logoutSuccess());
    // In one step with the opening, because `didAppear` may still be to come.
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
