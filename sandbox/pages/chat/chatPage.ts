import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import script from "./chat.js?raw";
import style from "./chat.css?raw";

/** The page for trying out chats without a second phone: it shows the side of customers and experts. */
export const chatPage = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>客户与专家的会话</title>
<style>${style}</style>
<header><label>我是 <select></select></label><span>理财师在应用里收到您写的消息</span></header>
<nav aria-label="会话"></nav>
<main><ol aria-label="消息记录"></ol></main>
<form>
<output role="alert"></output>
<textarea aria-label="消息" placeholder="写消息，按回车键发送" rows="2" maxlength="${MAX_CHAT_TEXT_LENGTH}"></textarea>
<button>发送</button>
</form>
<script>${script}</script>
</html>
`;
