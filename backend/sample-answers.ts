/**
 * Picks a ready-made text for a question, as no model runs here. `sampleAnswer` goes through the
 * ordered table `SAMPLES` and takes the first entry whose pattern is found in the question;
 * `CHINESE` then decides which of its two texts is returned. Null means that no pattern fitted,
 * and `plainAnswer` can make a reply for such a question out of its own words. Nothing is kept
 * between calls: the patterns have no `g` flag, so these shared objects carry no search position
 * from one question into the next, and the same question gets the same answer.
 */
interface Sample {
  /** So narrow that a question of another kind never gets this. */
  words: RegExp;
  /**
   * Also for a question in another language that `CHINESE` does not match. Both texts are finished
   * Markdown and go out as they stand, with nothing of the question filled in, so a new one has to
   * suit whatever its `words` let through.
   */
  english: string;
  chinese: string;
}

/** What people try first. The texts fit whatever such a question is about, as far as one text can. */
const SAMPLES: readonly Sample[] = [
  {
    words:
      /^(?:hi|hello|hey|good (?:morning|afternoon|evening))(?: there)?[\s,.!]*(?:how are you\??)?$|^(?:你好|您好|嗨|早上好|晚上好)[啊呀\s，。！!]*$/i,
    english: 'Hi! What’s on your mind? Ask me something, or tell me what you’d like to make.',
    chinese: '你好！今天想聊点什么？可以问我问题，也可以告诉我你想做什么。',
  },
  {
    words: /^(?:many )?(?:thanks|thank you)\b[^?]*$|^(?:谢谢|謝謝|多谢|多謝)[^？?]*$/i,
    english: 'You’re welcome! I’m here if anything else comes up.',
    chinese: '不客气！有别的事，随时找我。',
  },
  {
    words:
      /\bwho are you\b|\bwhat can (?:you|this app|orvanta) do\b|你是[谁誰]|你(?:能|会|會)(?:做)?什[么麼]/i,
    english:
      'I’m Orvanta’s assistant. I answer questions, help you plan, and turn wishes into images, songs, texts and small apps.\n\nHere I run without a model, so my answers are samples.',
    chinese:
      '我是 Orvanta 的助手，可以回答问题、帮你做计划，也能把想法变成图片、歌曲、文章和小应用。\n\n这里没有连接模型，所以我的回答都是示例。',
  },
  {
    words: /\btranslat(?:e|ion)\b|\bhow do you say\b|翻[译譯]/i,
    english:
      'Without a model I know only one sentence. “Good morning, how are you?” is:\n\n- **French:** Bonjour, comment allez-vous ?\n- **Spanish:** Buenos días, ¿cómo está?\n- **German:** Guten Morgen, wie geht es Ihnen?\n- **Chinese:** 早上好，你好吗？',
    chinese:
      '没有连接模型，我只会这一句。“早上好，你好吗？”可以这样说：\n\n- **英语：** Good morning, how are you?\n- **法语：** Bonjour, comment allez-vous ?\n- **日语：** おはようございます。お元気ですか？',
  },
  {
    words:
      /\bwrite (?:me )?(?:(?:an? )?(?:\w+ )?function|(?:some )?code)\b|\bpiece of code\b|\b(?:python|javascript|typescript|sql|bash) (?:script|code|function|program|query)\b|[写寫].*(?:代[码碼]|函[数數])/i,
    english:
      'A short example in Python, which turns a text around:\n\n```python\ndef reverse(text):\n    return text[::-1]\n\nprint(reverse("Orvanta"))  # atnavrO\n```\n\nA slice with the step -1 reads the text from its end.',
    chinese:
      '举个 Python 的小例子，把文字倒过来：\n\n```python\ndef reverse(text):\n    return text[::-1]\n\nprint(reverse("Orvanta"))  # atnavrO\n```\n\n步长为 -1 的切片会从末尾开始读取。',
  },
  {
    words: /\b(?:poem|haiku)\b|[写寫作].*[诗詩]/i,
    english:
      'It came before the street was waking\nand asked for nothing, as it does.\nI left the bread that I was baking\nto look, and let it be, because\n\nsome things are better never hurried:\na cup, a window, and a view.\nI had a list. I wasn’t worried.\nIt stayed till noon, and I did too.',
    chinese:
      '它来的时候，街道还没有醒，\n什么也不要，只是静静地停。\n我放下手里没写完的信，\n倒一杯茶，坐在窗边听。\n\n今天的事，明天再做也行，\n等它走远，天已经放晴。',
  },
  {
    words:
      /\brecipes?\b|\bwhat (?:can|shall|should) (?:I|we) (?:cook|eat|make for)\b|\bhow (?:do|can) I (?:cook|bake)\b|食[谱譜]|菜[谱譜]|吃什[么麼]|做什[么麼]菜/i,
    english:
      'The one I know by heart is **pancakes**, for two, in 20 minutes:\n\n- 150 g flour\n- 250 ml milk\n- 2 eggs\n- a pinch of salt, a little butter\n\n1. Whisk flour, milk, eggs and salt until smooth, and let it rest for 10 minutes.\n2. Melt some butter in a pan over medium heat.\n3. Pour in a thin layer, and turn it once the edge is golden.\n\nThey’re good with lemon and sugar, or with cheese.',
    chinese:
      '我最拿手的是**番茄炒蛋**，两人份，10 分钟：\n\n- 番茄 2 个\n- 鸡蛋 3 个\n- 盐、糖、葱花少许\n\n1. 鸡蛋加盐打散，热油炒到刚凝固，盛出。\n2. 番茄切块，炒出汁，加一点糖。\n3. 倒回鸡蛋翻匀，撒上葱花。',
  },
  {
    words:
      /\bplan (?:me )?(?:an?|my|our|the) (?:[\w-]+ ){0,3}(?:trip|weekend|holiday|vacation|days?)\b|\bitinerary\b|\bwhat (?:to|can I|should I|should we) (?:see|visit|do) in\b|(?:旅行|旅游|旅遊|周末|週末).*(?:计划|計劃|安排)|(?:计划|計劃|安排|规划|規劃).*(?:旅行|旅游|旅遊|周末|週末)|行程/i,
    english:
      '**Day 1:** Arrive, drop your bags, and walk until you find a place for dinner.\n\n**Day 2:** The old town in the morning, while it’s quiet. Lunch at the market, then one museum, not three. Watch the sunset from a hill or by the water.\n\n**Day 3:** A slow breakfast, a park, and a last look at what you liked best.\n\nBook the museum ahead, and leave the rest open.',
    chinese:
      '**第一天：** 到达后放下行李，随意走走，找家小店吃晚饭。\n\n**第二天：** 早上人少，先逛老城；中午去市场吃饭，下午只看一个博物馆；傍晚找个高处看日落。\n\n**第三天：** 慢慢吃早餐，去公园坐坐，再回最喜欢的地方看一眼。\n\n博物馆提前预约，其余的不用排太满。',
  },
  {
    words:
      /\b(?:plan|organi[sz]e) (?:my|our) (?:\w+ )?(?:day|week|month)\b|\b(?:study|training|weekly) plan\b|[学學][习習](?:计划|計劃)|(?:安排|计划|計劃|规划|規劃).*(?:一天|一周|一週|今天|明天|本周)/i,
    english:
      '1. **Choose three things** that must be done. All else is a bonus.\n2. **The hardest one first,** in the morning, for 90 minutes, with the phone in another room.\n3. **Small things together:** calls, mail and errands in one hour after lunch.\n4. **Leave a quarter free.** Something always comes up.\n\nIn the evening, write down the three for tomorrow.',
    chinese:
      '1. **先选三件**必须完成的事，其余做了算赚到。\n2. **最难的放在早上，** 专心做 90 分钟，手机放到别的房间。\n3. **琐事集中处理：** 电话、邮件、跑腿，午饭后一小时做完。\n4. **留四分之一的空，** 总会有意外。\n\n晚上写下明天的三件事。',
  },
  {
    words:
      /\b(?:fall asleep|get to sleep|sleep better|can[’']?t sleep|insomnia)\b|失眠|睡不着|睡不著|睡得更好/i,
    english:
      'What helps most people:\n\n- Get up at the same time every day, on weekends too.\n- No coffee after lunch.\n- Keep the bedroom cool and dark, and the phone outside.\n- Still awake after 20 minutes? Get up, read something dull, and go back when you’re tired.\n\nIf it lasts for weeks, talk to a doctor.',
    chinese:
      '对多数人有用的办法：\n\n- 每天同一时间起床，周末也一样。\n- 午后不喝咖啡。\n- 卧室凉一点、暗一点，手机放在外面。\n- 躺了 20 分钟还醒着，就起来看会儿书，困了再睡。\n\n如果持续几周，请去看医生。',
  },
  {
    words:
      /\bhow (?:do|can|should) I (?:learn|start|improve|focus|get better)\b|\b(?:some|any) (?:advice|tips)\b|怎[么麼](?:学|學|提高|开始|開始|坚持|堅持)|建[议議]/i,
    english:
      'Start smaller than you think is worth it: ten minutes, every day, at the same hour and place.\n\nDecide the evening before what you’ll do, so that you only have to begin. Put a mark in the calendar for each day, and after a miss just go on: one day off does no harm, two begin a new habit.\n\nAfter two weeks, change what was hard about it, not the goal.',
    chinese:
      '从小到不好意思的一步开始：每天十分钟，同一时间、同一地点。\n\n前一天晚上就想好要做什么，第二天只管开始。做到了就在日历上画一笔；漏了一天没关系，别连着漏两天。\n\n两周后，改掉让你觉得难的地方，目标不变。',
  },
  {
    words: /\b(?:write|draft) (?:me )?an? (?:\w+ )?e-?mail\b|[写寫].*(?:邮件|郵件)/i,
    english:
      '**Subject:** A short question\n\nHello,\n\nI hope you’re well. I’m writing because there’s something I’d like to settle this week. Could we talk about it for ten minutes on Thursday or Friday?\n\nIf another day suits you better, just tell me.\n\nKind regards',
    chinese:
      '**主题：** 想和您确认一件事\n\n您好：\n\n有件事希望本周能定下来，想和您沟通一下，大约十分钟。周四或周五您方便吗？\n\n如果其他时间更合适，请告诉我。\n\n谢谢，祝好！',
  },
  {
    // Poster Studio asks for one.
    words: /\bslogan\b|标语|標語|口号|口號/i,
    english: 'In short, go outside.',
    chinese: '今天，出门走走',
  },
  {
    words: /\bjokes?\b|笑[话話]/i,
    english: 'Why did the scarecrow get a prize? He was outstanding in his field.',
    chinese: '为什么数学书总是闷闷不乐？因为它的问题太多了。',
  },
];

/** Japanese has such signs too, among others. */
const CHINESE = /^[^\u3040-\u30ff]*\p{Script=Han}[^\u3040-\u30ff]*$/u;

/** Null where none fits. */
export function sampleAnswer(question: string): string | null {
  // Where several patterns fit, the order of `SAMPLES` decides, while `firstMeant` goes by the
  // place of the word in the text. "Write a function that prints a poem" fits both the code and
  // the poem sample, and gets the code, which stands higher. A new entry with broad words
  // therefore takes questions from those below it. The trim is for the greeting and the thanks,
  // whose patterns are tied to the start of the text: " thanks" would fit nothing with its space.
  // `find` gives undefined when no pattern fits, as for an empty question.
  const sample = SAMPLES.find(({ words }) => words.test(question.trim()));
  // One Chinese sign is enough for the Chinese text, as long as no Japanese kana stand anywhere in
  // the question: "Translate 你好" gets the Chinese text, "失眠について" the English one. Japanese written
  // in Han signs alone cannot be told apart and counts as Chinese. Which word matched has no say
  // in this. The untrimmed question will do, since spaces and line breaks change nothing for
  // `CHINESE`.
  return sample ? sample[CHINESE.test(question) ? 'chinese' : 'english'] : null;
}

/** For any other question. */
export function plainAnswer(question: string): string {
  // Trimmed before it is cut, so that spaces in front use up none of the 200: of 10 spaces and 250
  // letters, the first 200 letters are repeated. The cut may fall within a word, and nothing marks
  // it. The language is judged by the whole question, so a Chinese sign behind the cut still
  // brings the Chinese frame. An empty question has no such sign and gets the English frame, with
  // nothing after "In short:".
  const asked = question.trim().slice(0, 200);
  return CHINESE.test(question)
    ? `简单说：${asked}\n\n这里没有连接模型，示例只能说到这儿。可以问我菜谱、诗或旅行计划。`
    : `In short: ${asked}\n\nThat’s all a sample can say, as no model runs here. Ask me for a recipe, a poem or a trip.`;
}
