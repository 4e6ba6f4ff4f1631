/*
 * Turns a rank code into the name of its insignia and draws that in the inverse icon colour on a
 * brand background; a code without a name draws nothing at all.
 */
import { insigniaIcons } from '@/design/art/insignia';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import type { ClsCode } from '@/service-calendar/codes';
import { getClsIcon } from '@/service-calendar/vocabulary';

interface SoldierClassIconProps {
  clsCode: ClsCode;
  className?: string;
}

/** The insignia of a rank; a civilian wears none. */
export function SoldierClassIcon({ clsCode, className }: SoldierClassIconProps) {
  const icon = getClsIcon(clsCode);
  if (!icon) return null;
  return (
    <Icon
      as={insigniaIcons[icon]}
      className={cn('rounded-sm bg-theme-brand-secondary-40 text-semantic-icon-inverse', className)}
    />
  );
}
