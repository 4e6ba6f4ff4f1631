/*
 * Draws a small badge with the label of a user type, in a frame and text colour kept for that
 * type.
 */
import { Badge, BadgeText } from '@/design/badge';

import { UserType, UserTypeLabelMap } from './user-type';

/**
 * Keyed by the whole enum, so a new member of UserType is a type error here until it has colours.
 */
const colors: Record<UserType, { frame: string; text: string }> = {
  [UserType.병사]: { frame: 'bg-theme-brand-secondary-90', text: 'text-theme-brand-secondary-40' },
  [UserType.곰신]: { frame: 'bg-primitive-pink-95', text: 'text-primitive-pink-50' },
  [UserType.가족]: { frame: 'bg-primitive-orange-95', text: 'text-primitive-orange-50' },
  [UserType.팬]: { frame: 'bg-primitive-violet-95', text: 'text-primitive-violet-40' },
  [UserType.부사관]: { frame: 'bg-primitive-light-blue-95', text: 'text-primitive-light-blue-40' },
  [UserType.장교]: { frame: 'bg-primitive-blue-95', text: 'text-primitive-blue-40' },
  [UserType.기타]: { frame: 'bg-primitive-lime-95', text: 'text-primitive-lime-30' },
};

export function UserTypeBadge({ userType }: { userType?: UserType | null }) {
  // A missing type, null or undefined, is drawn as 병사, so both colour lookups and the label have a
  // key.
  const type = userType ?? UserType.병사;
  return (
    <Badge variant="solid" className={colors[type].frame}>
      <BadgeText className={colors[type].text}>{UserTypeLabelMap[type]}</BadgeText>
    </Badge>
  );
}
