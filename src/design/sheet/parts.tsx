/*
 * Holds the header, body and footer that bottom sheets and dialogs share. The header puts its
 * title position into a context, from which the title text and the close buttons take their
 * alignment and place, so these must stand inside a header. Body and footer need no context.
 * Callers' classes are merged with the parts' own, and other props are spread last, so they win
 * over the defaults.
 */
import CloseIcon from 'lucide-react-native/icons/x';
import { Children, createContext, use } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, type PressableProps, View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { GesturePressable, type GesturePressableProps } from '../gesture-pressable';
import { Icon } from '../icon';
import { ModalTitleContext } from '../modal/modal-title';
import { SlopPressable } from '../slop-pressable';
import { Text, type TextProps } from '../text/text';

/**
 * This height and the next are written again as classes in headerBox; whoever measures with them
 * relies on the two being equal.
 */
export const BOTTOM_SHEET_AND_DIALOG_LEFT_HEADER_HEIGHT = 62;
export const BOTTOM_SHEET_AND_DIALOG_CENTER_HEADER_HEIGHT = 52;
/**
 * Equal to the footer's own py-3. A footer that must clear the safe area adds its inset: 34 at the
 * bottom gives 46.
 */
export const BOTTOM_SHEET_AND_DIALOG_FOOTER_VERTICAL_PADDING = 12;

type TitlePosition = 'left' | 'center';
type Orientation = 'vertical' | 'horizontal';
type WithClass<Props> = Props & { className?: string | undefined };

/**
 * Null by default, so that a part outside a header fails with an error rather than being
 * misplaced.
 */
export const BottomSheetAndDialogHeaderContext = createContext<{ titlePosition: TitlePosition } | null>(null);

export function useBottomSheetAndDialogHeaderContext() {
  const context = use(BottomSheetAndDialogHeaderContext);
  if (!context) throw new Error('Missing BottomSheetAndDialogHeaderContextProvider');
  return context;
}

/**
 * The 48 points of px-12 and pr-12 keep the title from running under the close button, which is
 * placed absolutely and takes no room in the row. A centred title needs them on both sides to stay
 * in the middle.
 */
const headerBox = {
  left: 'h-[62px] pl-4 pr-12 pt-6',
  center: 'h-[52px] px-12 pt-[15px]',
};

/** Without children a spacer above sheets that have no title. */
export function BottomSheetAndDialogHeader({
  titlePosition = 'left',
  className,
  children,
  ...props
}: WithClass<ViewProps> & { titlePosition?: TitlePosition }) {
  // toArray drops null, undefined and booleans, so a header whose only child is a condition that
  // failed also becomes the spacer, 24 high in either title position.
  const isEmpty = Children.toArray(children).length === 0;
  return (
    <BottomSheetAndDialogHeaderContext value={{ titlePosition }}>
      <View className={cn('flex-row', isEmpty ? 'h-6' : headerBox[titlePosition], className)} {...props}>
        {children}
      </View>
    </BottomSheetAndDialogHeaderContext>
  );
}

export function BottomSheetAndDialogHeaderText({ className, style, ...props }: TextProps) {
  const { titlePosition } = useBottomSheetAndDialogHeaderContext();
  // Only a modal that supplies an id gives one to the title; otherwise the prop is left out, and
  // an id from the caller still applies.
  const titleId = use(ModalTitleContext);
  return (
    <Text
      role="heading"
      aria-level={2}
      {...(titleId && { id: titleId })}
      numberOfLines={1}
      className={cn(
        'flex-1 font-semibold text-title1',
        titlePosition === 'center' && 'text-center',
        className,
      )}
      style={[{ textAlignVertical: 'top' }, style]}
      {...props}
    />
  );
}

/**
 * The tops differ because the two headers differ in height and in the padding above their titles.
 */
const closeButtonPlace = { left: 'absolute right-4 top-[25px]', center: 'absolute right-4 top-4' };

/**
 * Gives both kinds of close button the same look, label and touch area. The caller's className is
 * merged here, since it would otherwise replace the placing.
 */
function useCloseButton(className: string | undefined) {
  const { titlePosition } = useBottomSheetAndDialogHeaderContext();
  const { t } = useTranslation();
  return {
    role: 'button' as const,
    'aria-label': t('닫기'),
    hitSlop: 8,
    className: cn(closeButtonPlace[titlePosition], className),
    children: <Icon as={CloseIcon} className="text-semantic-icon-alternative" />,
  };
}

export function BottomSheetAndDialogHeaderCloseButton({ className, ...props }: WithClass<PressableProps>) {
  return <SlopPressable {...useCloseButton(className)} {...props} />;
}

/** For containers whose touches the gesture system handles. */
export function BottomSheetAndDialogHeaderCloseButtonGesture({
  className,
  ...props
}: WithClass<GesturePressableProps>) {
  return <GesturePressable {...useCloseButton(className)} {...props} />;
}

/**
 * The slot variant adds no padding, so its content can reach the sheet's edges; text gets its
 * margins here.
 */
export function BottomSheetAndDialogBody({
  variant = 'slot',
  orientation = 'vertical',
  className,
  ...props
}: WithClass<ViewProps> & { variant?: 'slot' | 'text'; orientation?: Orientation }) {
  return (
    <View
      className={cn(orientation === 'horizontal' && 'flex-row', variant === 'text' && 'px-4 pb-5', className)}
      {...props}
    />
  );
}

export function BottomSheetAndDialogBodyText({ className, ...props }: TextProps) {
  return <Text className={cn('text-body1 text-semantic-text-neutral', className)} {...props} />;
}

interface ShadowViewProps extends ViewProps {
  isShadow?: boolean;
  className?: string | undefined;
}

/**
 * Android draws its shadow from elevation, which needs the opaque background; iOS and the web take
 * theirs from a class. Elsewhere, or without isShadow, the style entry is empty and is ignored.
 */
export function ShadowView({ isShadow = false, className, style, ...props }: ShadowViewProps) {
  return (
    <View
      className={cn(
        'bg-semantic-background-normal',
        isShadow && 'ios:shadow-footer web:shadow-footer',
        className,
      )}
      style={[isShadow && Platform.select({ android: { elevation: 24 } }), style]}
      {...props}
    />
  );
}

export interface BottomSheetAndDialogFooterProps extends ShadowViewProps {
  orientation?: Orientation;
}

/**
 * isShadow and style pass through to ShadowView, where a paddingBottom in the style replaces the
 * lower half of py-3.
 */
export function BottomSheetAndDialogFooter({
  orientation = 'vertical',
  className,
  ...props
}: BottomSheetAndDialogFooterProps) {
  return (
    <ShadowView
      className={cn('gap-3 px-4 py-3', orientation === 'horizontal' && 'flex-row', className)}
      {...props}
    />
  );
}
