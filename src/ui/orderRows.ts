import type { HostInstance } from 'react-native';

const rest = 200;
const alarms = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

/**
 * A long list puts rows to new use wherever they are needed, which mixes them up. Once it rests they are brought into
 * the order in which they stand, since that is how the keyboard and screen readers go through them.
 */
export function orderRows(list: HostInstance | null) {
  const element = list as unknown as HTMLElement | null;
  if (!element) return;
  clearTimeout(alarms.get(element));
  alarms.set(
    element,
    setTimeout(() => arrange([...element.querySelectorAll<HTMLElement>('[data-row]')]), rest),
  );
}

function arrange(rows: readonly HTMLElement[]) {
  const ordered = [...rows].sort((a, b) => Number(a.dataset.row) - Number(b.dataset.row));
  if (ordered.every((row, index) => row === rows[index])) return;
  // A row that is moved loses the focus: the others are put around it.
  const focused = ordered.findIndex(row => row.contains(document.activeElement));
  ordered.forEach((row, index) => {
    if (index < focused) ordered[focused]?.before(row);
    if (index > focused) row.parentElement?.append(row);
  });
}
