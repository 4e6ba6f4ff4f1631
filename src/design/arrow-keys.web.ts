import type { KeyboardEvent } from 'react';

const steps = {
  radio: { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 },
  tab: { ArrowRight: 1, ArrowLeft: -1 },
};

/** Makes a radio or tab one of a row that the Tab key enters only at its chosen one, and arrows walk through. */
export const arrowKeys = (isStop: boolean) => ({
  tabIndex: isStop ? 0 : -1,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const item = event.currentTarget;
    const role = item.getAttribute('role') as keyof typeof steps;
    const step = (steps[role] as Record<string, number>)[event.key];
    const row = item.closest('[role="radiogroup"], [role="tablist"]');
    if (!step || !row) return;

    event.preventDefault();
    const items = [...row.querySelectorAll<HTMLElement>(`[role="${role}"]:not([aria-disabled="true"])`)];
    const next = items.at((items.indexOf(item) + step) % items.length);
    next?.focus();
    next?.click();
  },
});

/** Lets the arrows move a slider that is a row up and down among its like. */
export const orderKeys = (move: (step: number) => void) => ({
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (!step) return;
    event.preventDefault();
    const rows = [...document.querySelectorAll('[role="slider"]')];
    // The row will slide to where its neighbour stands now.
    rows[rows.indexOf(event.currentTarget) + step]?.scrollIntoView({ block: 'nearest' });
    move(step);
  },
});
