import { SHARE_ACTIONS } from "./SHARE_ACTIONS";
import type { ShareAction } from "./ShareAction";
import { shareSheetStyles } from "./shareSheetStyles";

const poster: ShareAction = { name: "生成海报", type: "vertical", icon: shareSheetStyles.icPoster };

/** The entries of a share sheet for what there is a poster of, too. */
export const POSTER_ACTIONS = SHARE_ACTIONS.toSpliced(-1, 0, poster);
