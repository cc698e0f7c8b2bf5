/*
 * Holds the assistant's Traditional Chinese texts, mixing instructions for the model with
 * interface labels in one constant. The imports are erased at compile time and serve checking
 * alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * Edits under chat.prompt alter model behaviour: swarm, for instance, asks for several expert
 * voices and then one shared recommendation. The blocks text refers to the JSON below it and ends
 * in a full-width colon, so it must come directly before that JSON. resendNotice names the button
 * 「再試一次」 and has to match its label.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        '你是 Orvanta 的助理。人們在這款應用程式裡聊天，製作圖片、音樂、影片和小程式，也記錄筆記和待辦事項。請親切、清楚、簡短，並用使用者的語言回答。',
      thread: {
        chat: '回答問題，協助規劃和創作。需求不清楚時，只問一個簡短的問題。',
        improve:
          '這個對話用來改進 Orvanta。把每個想法整理成清楚的建議和後續步驟，絕不聲稱已經改好了什麼。',
        notifs: '這個對話與通知和提醒有關。說明它們的意思以及接下來該做什麼。',
        swarm: '從多個角度看待問題，每個角度以相應專家的名義發言，最後給出一個共同的建議。',
      },
      blocks:
        '用 Markdown 書寫。當按鈕或卡片比文字更合適時，只回覆下面的 JSON，不加程式碼圍欄，只保留需要的區塊。只有拿到過應用程式 id 時才提及該應用程式：',
    },
    resendNotice: '這則訊息還沒有得到回覆，點一下「再試一次」可再次傳送。',
  },
  conversation: {
    title: '對話',
    pickTitle: '找不到這個對話',
    pickBody: '這個連結沒有對應的對話。你的對話都在助理裡。',
    pickAction: '開啟助理',
    pickActionReading: '開啟助理，查看所有對話',
  },
  send: { stillReplying: '請稍候，回覆還在產生', warmingUp: '助理正在準備，請稍後再試' },
  sections: {
    railLabel: '對話與工具',
    label: { history: '紀錄', feedback: '意見回饋', more: '更多' },
  },
  historySection: {
    listA11y: '過往對話',
    blankTitle: '還沒有對話',
    blankBody: '傳送一則訊息，就會出現在這裡。',
    backLabel: '所有對話',
    detailA11y: '完整對話',
  },
  moreSection: {
    prefsTitle: '偏好設定',
    fabLabel: '助理按鈕',
    fabHint: '在每個畫面都能一點就到',
    hapticLabel: '觸覺回饋',
    hapticHint: '點按時輕輕震動',
    aboutTitle: '關於助理',
    aboutBody: ['助理可能會出錯，重要資訊請查證。', '你的對話只保存在你的帳號下。'],
  },
};
