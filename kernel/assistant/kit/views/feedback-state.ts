export interface KitFeedbackForm {
  text: string;
  /** The chosen topic. */
  category: string | undefined;
  /** What the host gave last to start with. */
  given: FeedbackStart;
}

export interface FeedbackStart {
  text: string;
  category: string | undefined;
}

export function startFeedback(
  given: FeedbackStart,
  firstTopic: string | undefined,
): KitFeedbackForm {
  return { text: given.text, category: given.category ?? firstTopic, given };
}

/**
 * A host may read a draft from the device only after the form has opened. The form takes it as long as the user has
 * neither typed nor chosen anything else. The same form comes back when there is nothing new.
 */
export function takeLateStart(
  form: KitFeedbackForm,
  given: FeedbackStart,
  firstTopic: string | undefined,
): KitFeedbackForm {
  const { text, category, given: before } = form;
  if (given.text === before.text && given.category === before.category) return form;
  const takesText = given.text !== before.text && (text === '' || text === before.text);
  const takesCategory =
    given.category !== before.category &&
    given.category !== undefined &&
    (category === undefined || category === (before.category ?? firstTopic));
  return {
    text: takesText ? given.text : text,
    category: takesCategory ? given.category : category,
    given,
  };
}
