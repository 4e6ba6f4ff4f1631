export const MINIMUM_DATE = new Date(1950, 0, 1);
export const MAXIMUM_DATE = new Date(2100, 11, 31);

export interface DateTimePickerModalProps {
  isVisible: boolean;
  mode?: 'date';
  /** The date that it opens on; today when absent. */
  date?: Date | undefined;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
