/*
 * Renders the sign-in form and carries a submit from the typed fields to the store. The form's
 * inputs keep their own text, which is read once per submit, while the component's state holds the
 * busy flag, the message and the captcha picture. A successful reply passes through enter, which
 * either returns a refusal to show or puts the user into the store. The store's change then
 * reaches the component through its selector, and the effect dispatches the app's login.
 */
import { useEffect, useState, type SubmitEvent } from "react";
import { useSelector } from "react-redux";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { image } from "@/common/image";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import { HIDE_HOME_GESTURE_PASSWORD } from "@/storage/gestureLock";
import { storage } from "@/storage/storage";
import { store, type StoreState } from "@/store";
import { globalActions } from "@/store/globalActions";
import styles from "./SignIn.module.css";

const { appActions, userActions } = globalActions;

/** The plain sign-in: mobile number and password, and a picture captcha once the platform asks for one. */
export function SignIn() {
  const [busy, setBusy] = useState(false);
  const [message, setMessage] = useState("");
  const [captcha, setCaptcha] = useState<string>();
  const signedIn = useSelector((state: StoreState) => state.user.user && state.user.loginSuccess);

  // Reacts to the store and not to the submit, so it also runs when the user is already signed in
  // as the form first appears.
  useEffect(() => {
    if (signedIn) store.dispatch(appActions.login());
  }, [signedIn]);

  const submit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (busy) return;
    setBusy(true);
    setMessage("");
    // The form has to be read before the await takes effect, because currentTarget is only set
    // while the event is being handled.
    const result = await api.login(fields(event.currentTarget));
    // The picture is looked for before success is checked, since a refused sign-in can bring one
    // along. A reply without a picture leaves the earlier one in place.
    const picture = (result.data as { captcha?: string } | undefined)?.captcha;
    if (picture) setCaptcha(`data:image/png;base64,${picture}`);
    const refusal = result.success ? await enter(result.data as User | undefined) : (result.msg ?? global.NTB_SERVER_ERROR);
    setMessage(refusal ?? "");
    // Once inside, the form stays as it is until the main screen takes its place.
    setBusy(refusal === undefined);
  };

  return (
    <main className={styles.screen}>
      <img src={image.icon.logo} alt="" width={80} height={80} />
      <h1>{env.name}</h1>
      <form onSubmit={(event) => void submit(event)} aria-busy={busy}>
        <input name="mobile" type="tel" inputMode="numeric" maxLength={11} placeholder="手机号" aria-label="手机号" autoComplete="username" required />
        <input name="password" type="password" placeholder="密码" aria-label="密码" autoComplete="current-password" required />
        {captcha && (
          <div className={styles.captcha}>
            <input name="captcha" placeholder="图文验证码" aria-label="图文验证码" autoComplete="off" />
            <img src={captcha} alt="图文验证码图片" />
          </div>
        )}
        <p role="alert">{message}</p>
        <button type="submit" disabled={busy}>
          {busy ? "登录中…" : "登录"}
        </button>
      </form>
    </main>
  );
}

function fields(form: HTMLFormElement) {
  const typed = new FormData(form);
  const text = (name: string) => String(typed.get(name) ?? "").trim();
  // The password isn't trimmed, because spaces may belong to it. An empty or blank captcha becomes
  // undefined.
  return { mobile: text("mobile"), password: String(typed.get("password")), captcha: text("captcha") || undefined };
}

/** Stores the adviser and opens the app to them; answers why not, where they may not enter. */
async function enter(user: User | undefined): Promise<string | undefined> {
  if (!user?.token) return global.NTB_SERVER_ERROR;
  // Number lets both 1 and "1" pass. A missing value becomes NaN and is refused.
  if (Number(user.identifiedAuth) !== 1) return "您的账号尚未实名认证";
  // A status that isn't in the table gives undefined and may enter: 2 is refused, 1 is not.
  const refusal = refusals[Number(user.status)];
  if (refusal) return refusal;
  // Saved before the dispatch, which makes signedIn true and so starts the change to the main
  // screen.
  await storage.save(HIDE_HOME_GESTURE_PASSWORD, { hide: true });
  await store.dispatch(userActions.loginSuccess(user));
  return undefined;
}

/** By `independentAdviserStatus`. */
const refusals: Record<number, string | undefined> = {
  0: "您的账号正在审核中，请耐心等待",
  2: "您的账号已停用",
  4: "您已离职，无法登录",
  99: "您的账号审核未通过",
};
