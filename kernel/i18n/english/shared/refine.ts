/**
 * Words the switch that polishes requests before sending, and promises that the typed message
 * itself stays unchanged.
 */
export const enRefine = {
  label: 'Polish',
  hint: 'Makes your request clearer before it’s sent. Your message and note stay as you typed them.',
  hintA11y: 'What polishing does',
  working: 'Polishing your request…',
  turnedOn: 'Your requests are polished before sending',
  turnedOff: 'Your requests are sent as typed',
};
