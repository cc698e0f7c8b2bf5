import type { GameSetting } from './game-setting';
import { type Board, FIELDS, goalsOf, type Piece } from './rules';

interface BoardView {
  readonly board: Board;
  readonly selected: number | null;
  /** The fields of the last move. They are highlighted, so that the player sees what the phone has done. */
  readonly last: readonly number[];
}

/** Makes the fields once: a finger that rests on one must find it again. */
export function createBoard(
  root: Element,
  { pieces, texts }: GameSetting,
  onTap: (at: number) => void,
): (view: BoardView) => void {
  const fields = Array.from({ length: FIELDS }, (_, at) => {
    const field = document.createElement('button');
    field.dataset.gt = `piece:${at}`;
    field.dataset.gtSlot = 'list.item';
    field.dataset.gtNth = String(at);
    field.addEventListener('click', () => onTap(at));
    root.append(field);
    return field;
  });

  function fill(field: HTMLElement, piece: Piece | null): string {
    const kind = pieces.find(({ rank }) => rank === piece?.rank);
    if (!piece || !kind) {
      field.textContent = '';
      field.setAttribute('aria-label', '–');
      return 'empty';
    }
    if (!piece.revealed) {
      field.textContent = '🎖️';
      field.setAttribute('aria-label', texts.faceDown);
      return 'covered';
    }
    const name = document.createElement('strong');
    kind.parts.forEach((part, place) => {
      if (place > 0) name.append(document.createElement('wbr'));
      name.append(part);
    });
    field.replaceChildren(name);
    // These pieces have no rank, so their label would only repeat the name.
    if (kind.rankLabel !== kind.name) field.append(` ${kind.rankLabel}`);
    const side = piece.side === 'red' ? texts.labelRed : texts.labelBlue;
    field.setAttribute('aria-label', `${field.textContent}, ${side}`);
    return piece.side;
  }

  return ({ board, selected, last }) => {
    const goals = selected === null ? [] : goalsOf(board, selected);
    fields.forEach((field, at) => {
      const look = [fill(field, board[at] ?? null)];
      if (at === selected) look.push('selected');
      if (goals.includes(at)) look.push('goal');
      if (last.includes(at)) look.push('last');
      field.className = look.join(' ');
      const name = field.querySelector('strong');
      if (name) shrinkToFit(name);
    });
  };
}

/** Makes a long name smaller until it fits. Its width depends on the language and on the phone's font. */
function shrinkToFit(name: HTMLElement): void {
  const { clientWidth, scrollWidth } = name;
  if (scrollWidth > clientWidth) name.style.fontSize = `${(100 * clientWidth) / scrollWidth}%`;
}
