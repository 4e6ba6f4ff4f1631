import { formatDuration, intervalToDuration } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { ko } from 'date-fns/locale/ko';
import { z } from 'zod';

const dateTime = z.iso.datetime({ offset: true });

export const MaintenanceSchema = z.object({
  maintenance: z.literal(true),
  startDate: dateTime,
  endDate: dateTime,
  title: z.string().optional(),
  description: z.string().optional(),
});

export type Maintenance = z.infer<typeof MaintenanceSchema>;

export type MaintenanceParseResult = { success: true; data: Maintenance } | { success: false; error: string };

export function parseMaintenance(value: string | null | undefined): MaintenanceParseResult {
  if (value == null) return { success: false, error: 'Maintenance value is empty' };
  try {
    return { success: true, data: MaintenanceSchema.parse(JSON.parse(value)) };
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    return { success: false, error: message || 'Invalid maintenance format' };
  }
}

/** How long a maintenance takes, in words. */
export function maintenanceLength({ startDate, endDate }: Maintenance, language: string) {
  const duration = intervalToDuration({ start: new Date(startDate), end: new Date(endDate) });
  return formatDuration(duration, {
    format: ['months', 'days', 'hours', 'minutes'],
    locale: language === 'ko' ? ko : enUS,
  });
}
