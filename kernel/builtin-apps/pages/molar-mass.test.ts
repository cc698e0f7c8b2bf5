/*
 * Evaluates the script text as a page would and checks readFormula against known masses and
 * against text it has to refuse.
 */
import { MOLAR_MASS_SCRIPT } from './molar-mass';

/**
 * Shares are percentages, in the order in which the elements first appear in the formula.
 */
type Formula = { mass: number; shares: [string, number][] } | null;
const readFormula: (text: string) => Formula = new Function(
  `${MOLAR_MASS_SCRIPT} return readFormula;`,
)();

test.each([
  ['H2SO4', '98.077', 'H 2.06 S 32.69 O 65.25'],
  ['H2 O', '18.015', 'H 11.19 O 88.81'],
  ['C₆H₁₂O₆', '180.156', 'C 40.00 H 6.71 O 53.28'],
  ['CH3COOH', '60.052', 'C 40.00 H 6.71 O 53.28'],
  ['KMnO4', '158.032', 'K 24.74 Mn 34.76 O 40.50'],
  ['Ca(OH)2', '74.092', 'Ca 54.09 O 43.19 H 2.72'],
  ['K4[Fe(CN)6]', '368.345', 'K 42.46 Fe 15.16 C 19.56 N 22.82'],
  ['CuSO4·5H2O', '249.682', 'Cu 25.45 S 12.84 O 57.67 H 4.04'],
  ['CuSO4.5H2O', '249.682', 'Cu 25.45 S 12.84 O 57.67 H 4.04'],
  ['CaSO4·0.5H2O', '145.147', 'Ca 27.61 S 22.09 O 49.60 H 0.69'],
])('%s weighs %s g/mol', (text, mass, shares) => {
  const formula = readFormula(text);
  expect(formula?.mass.toFixed(3)).toBe(mass);
  expect(formula?.shares.map(([symbol, share]) => `${symbol} ${share.toFixed(2)}`).join(' ')).toBe(
    shares,
  );
});

// Some fail only at the end: "H2O!" leaves text unread, "H0" weighs nothing, and 400 nines
// overflow to Infinity.
test.each([
  'xyz',
  'h2o',
  'Xx2',
  'H2O!',
  '(OH',
  'OH)2',
  '()',
  'H0',
  '5',
  'H2O·',
  `H${'9'.repeat(400)}`,
  '<b>',
])('%p is no formula', (text) => {
  expect(readFormula(text)).toBeNull();
});
