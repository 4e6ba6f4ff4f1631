/*
 * Offers the kind of soldier and the rank as segmented controls. Both share one generic row that
 * maps between the control's positions and the form's values. Choosing a kind changes several
 * fields in a fixed order, since the type, the dates and the rank have to follow it, while
 * choosing a rank changes the rank alone.
 */
import { useTranslation } from 'react-i18next';

import { SegmentedControl } from '@/design/segmented-control';
import { ClsCode, GeneralSoldierType, NoncomType, OfficerType, SoldierKind } from '@/service-calendar/codes';
import {
  noncomClsCodeOptions,
  officerClsCodeOptions,
  SoldierKindLabelMap,
} from '@/service-calendar/vocabulary';
import type { KoreanText } from '@/translations/korean-text';

import { FormListItem } from './form-list-item';
import { useSoldierForm, useSoldierFormValue } from './soldier-form';
import { useUpdateSoldierFormDateFields } from './use-update-soldier-form-date-fields';

/**
 * What a kind starts with once it is chosen. A type must belong to its kind, or the schema refuses
 * the form; conscripts have no rank to start with.
 */
const FIRST_CHOICES = {
  [SoldierKind.GeneralSoldier]: { soldierType: GeneralSoldierType.Army, clsCode: undefined },
  [SoldierKind.Noncom]: { soldierType: NoncomType.ShortSergeant, clsCode: ClsCode.하사 },
  [SoldierKind.Officer]: { soldierType: OfficerType.ROTC, clsCode: ClsCode.소위 },
};

interface ChoiceListItemProps<Value> {
  title: string;
  options: readonly { label: KoreanText; value: Value }[];
  /**
   * Undefined, or a value missing from the options, gives index -1, which selects no segment.
   */
  value: Value | undefined;
  onSelect: (value: Value) => void;
}

function ChoiceListItem<Value>({ title, options, value, onSelect }: ChoiceListItemProps<Value>) {
  const { t } = useTranslation();
  return (
    <FormListItem title={title}>
      <SegmentedControl
        aria-label={title}
        className="h-[30px] w-[216px]"
        values={options.map(({ label }) => t(label))}
        selectedIndex={options.findIndex((option) => option.value === value)}
        onChange={({ nativeEvent }) => {
          // The control reports a position only, and one without an option is ignored.
          const option = options[nativeEvent.selectedSegmentIndex];
          if (option) onSelect(option.value);
        }}
      />
    </FormListItem>
  );
}

/**
 * The order of the enum's values is the order of the segments.
 */
const kindOptions = Object.values(SoldierKind).map((value) => ({ label: SoldierKindLabelMap[value], value }));

export function SoldierKindListItem() {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  const updateDates = useUpdateSoldierFormDateFields();

  const select = (soldierKind: SoldierKind) => {
    const { soldierType, clsCode } = FIRST_CHOICES[soldierKind];
    // The dates are worked out for the kind that the form holds.
    setValue('soldierKind', soldierKind);
    // The first type of the new kind replaces the old one, because a type of the former kind
    // wouldn't fit.
    updateDates({ soldierType });
    // For a conscript the former rank stays in the form: going from officer to conscript leaves
    // the officer's rank there, and the schema drops it later.
    if (clsCode !== undefined) setValue('class', clsCode);
  };

  return (
    <ChoiceListItem
      title={t('군종류')}
      options={kindOptions}
      value={useSoldierFormValue('soldierKind')}
      onSelect={select}
    />
  );
}

export function ClassListItem() {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  // Anything but a noncom gets the officers' ranks, so this row must not be shown for conscripts;
  // the form's layout sees to that.
  const isNoncom = useSoldierFormValue('soldierKind') === SoldierKind.Noncom;
  return (
    <ChoiceListItem
      title={t('계급')}
      options={isNoncom ? noncomClsCodeOptions : officerClsCodeOptions}
      value={useSoldierFormValue('class')}
      onSelect={(clsCode) => setValue('class', clsCode, { shouldDirty: true })}
    />
  );
}
