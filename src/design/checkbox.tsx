/*
 * Draws a checkbox whose box and tick follow the checked and disabled props.
 */
import * as Primitive from '@rn-primitives/checkbox';
import CheckIcon from 'lucide-react-native/icons/check';

import { cn } from './cn';
import { Icon } from './icon';

type CheckboxProps = React.ComponentProps<typeof Primitive.Root>;

/**
 * Caller classes come last, so they win in cn. The indicator reaches 1.5px outwards over the
 * border, which lets the 16px tick fill the whole 16px box.
 */
export function Checkbox({ className, ...props }: CheckboxProps) {
  return (
    <Primitive.Root
      {...props}
      className={cn(
        'size-4 shrink-0 rounded-sm border-[1.5px] border-semantic-line-strong',
        props.checked && 'border-transparent bg-semantic-icon-primary',
        props.disabled && 'opacity-50',
        className,
      )}
    >
      <Primitive.Indicator className="absolute -inset-[1.5px] items-center justify-center">
        <Icon as={CheckIcon} className="size-4 text-semantic-icon-inverse" />
      </Primitive.Indicator>
    </Primitive.Root>
  );
}
