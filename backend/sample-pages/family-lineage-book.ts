/*
 * Builds a family tree page from a flat list of people. Each person names a parent by id, and an
 * empty parent marks the top of the tree. Both branch and generationsFrom start at '' and call
 * themselves for the children until somebody has none.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * The sample counts three generations: Rosa, Ines, Noor. The recursion ends only while no person
 * descends from themselves; the form keeps to that by offering just the people already listed as
 * parents. Spreading the name before taking its first character keeps a letter outside the basic
 * Unicode range whole.
 */
export const FAMILY_LINEAGE_BOOK = samplePage({
  title: 'Family Lineage Book',
  style: `
#tree ul ul { margin-inline-start: 19px; padding-inline-start: 16px; border-inline-start: 2px solid var(--line); }
.person { display: flex; align-items: center; gap: 12px; min-height: 52px; }
.person b {
  display: grid; place-items: center; flex: none; width: 40px; height: 40px; border-radius: 50%;
  background: var(--tint); color: var(--accent);
}`,
  body: `${result('In the family', 'count')}
<section id="tree" class="card"></section>
<form class="card"><h2>Add somebody</h2>
<input name="name" aria-label="Name" placeholder="Name, year of birth" autocomplete="off">
<select name="parent" aria-label="Child of"></select><button class="main">Add to the tree</button></form>`,
  script: `
state = { people: [
  { id: '1', name: 'Rosa, 1938', parent: '' },
  { id: '2', name: 'Emil, 1961', parent: '1' },
  { id: '3', name: 'Ines, 1964', parent: '1' },
  { id: '4', name: 'Noor, 1992', parent: '3' },
] };
const childrenOf = (id) => state.people.filter(({ parent }) => parent === id);
const generationsFrom = (id) =>
  Math.max(0, ...childrenOf(id).map((child) => 1 + generationsFrom(child.id)));
function branch(id) {
  return make('ul', childrenOf(id).map((person) => {
    const initial = make('b', [[...person.name.trim()][0]], { ariaHidden: 'true' });
    const name = make('span', [person.name], { className: 'grow' });
    return make('li', [make('div', [initial, name], { className: 'person' }), branch(person.id)]);
  }));
}
function draw() {
  at('count').textContent = state.people.length;
  at('count-note').textContent = 'in ' + generationsFrom('') + ' generations';
  at('tree').replaceChildren(branch(''));
  const options = state.people.map(({ id, name }) => make('option', ['Child of ' + name], { value: id }));
  form.elements.parent.replaceChildren(...options);
}
onAdd((person) => keep({ people: [...state.people, person] }));`,
});
