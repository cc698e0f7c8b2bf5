/** Grams per mole; for elements without a stable form, the mass number of the longest-lived one. */
// biome-ignore format: a line for some ten elements
const WEIGHTS = [
  'H 1.008 He 4.003 Li 6.941 Be 9.012 B 10.81 C 12.011 N 14.007 O 15.999 F 18.998 Ne 20.180',
  'Na 22.990 Mg 24.305 Al 26.982 Si 28.085 P 30.974 S 32.065 Cl 35.453 Ar 39.948 K 39.098 Ca 40.078',
  'Sc 44.956 Ti 47.867 V 50.942 Cr 51.996 Mn 54.938 Fe 55.845 Co 58.933 Ni 58.693 Cu 63.546 Zn 65.38',
  'Ga 69.723 Ge 72.630 As 74.922 Se 78.971 Br 79.904 Kr 83.798 Rb 85.468 Sr 87.62 Y 88.906 Zr 91.224',
  'Nb 92.906 Mo 95.95 Tc 98 Ru 101.07 Rh 102.906 Pd 106.42 Ag 107.868 Cd 112.414 In 114.818 Sn 118.710',
  'Sb 121.760 Te 127.60 I 126.904 Xe 131.293 Cs 132.905 Ba 137.327 La 138.905 Ce 140.116 Pr 140.908',
  'Nd 144.242 Pm 145 Sm 150.36 Eu 151.964 Gd 157.25 Tb 158.925 Dy 162.500 Ho 164.930 Er 167.259',
  'Tm 168.934 Yb 173.045 Lu 174.967 Hf 178.486 Ta 180.948 W 183.84 Re 186.207 Os 190.23 Ir 192.217',
  'Pt 195.084 Au 196.967 Hg 200.592 Tl 204.38 Pb 207.2 Bi 208.980 Po 209 At 210 Rn 222 Fr 223 Ra 226',
  'Ac 227 Th 232.038 Pa 231.036 U 238.029 Np 237 Pu 244 Am 243 Cm 247 Bk 247 Cf 251 Es 252 Fm 257',
  'Md 258 No 259 Lr 262 Rf 267 Db 268 Sg 269 Bh 270 Hs 269 Mt 278 Ds 281 Rg 282 Cn 285 Nh 286 Fl 289',
  'Mc 290 Lv 293 Ts 294 Og 294',
].join(' ');

/**
 * Gives a page's script `readFormula(text)`: the molar mass and each element's share of it, or null for what is no
 * formula. It knows groups ("Ca(OH)2") and hydrates ("CuSO4·5H2O", on a phone also typed with a full stop).
 */
export const MOLAR_MASS_SCRIPT = `
const WEIGHTS = Object.fromEntries(
  '${WEIGHTS}'.match(/[A-Z][a-z]? [0-9.]+/g).map((entry) => entry.split(' ')));

function readFormula(text) {
  const source = text
    .replace(/\\s/g, '')
    .replace(/[\\u2080-\\u2089]/g, (digit) => String(digit.charCodeAt(0) - 0x2080))
    .replace(/[[{]/g, '(')
    .replace(/[\\]}]/g, ')');
  const atoms = new Map();
  let at = 0;
  const take = (pattern) => {
    const found = pattern.exec(source.slice(at));
    if (found) at += found[0].length;
    return found && found[0];
  };
  const add = (into, symbol, count) => into.set(symbol, (into.get(symbol) || 0) + count);

  /** Atoms up to the end of a group or of a part; null where there is something else. */
  function readAtoms() {
    const found = new Map();
    for (;;) {
      const symbol = take(/^[A-Z][a-z]*/);
      let inner = null;
      if (symbol) {
        if (!WEIGHTS[symbol]) return null;
        inner = new Map([[symbol, 1]]);
      } else if (take(/^[(]/)) {
        inner = readAtoms();
        if (!inner || !take(/^[)]/)) return null;
      } else return found.size > 0 ? found : null;
      const times = Number(take(/^[0-9]+/) || 1);
      inner.forEach((count, element) => add(found, element, count * times));
    }
  }

  do {
    const times = Number(take(/^[0-9]+([.][0-9]+)?/) || 1);
    const part = readAtoms();
    if (!part) return null;
    part.forEach((count, symbol) => add(atoms, symbol, count * times));
  } while (take(/^[·•∙⋅*.]/));

  const masses = Array.from(atoms, ([symbol, count]) => [symbol, WEIGHTS[symbol] * count]);
  const mass = masses.reduce((sum, [, own]) => sum + own, 0);
  if (at < source.length || !(mass > 0 && mass < Infinity)) return null;
  return { mass, shares: masses.map(([symbol, own]) => [symbol, (own / mass) * 100]) };
}
`;
