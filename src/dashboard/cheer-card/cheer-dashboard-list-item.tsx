export function CheerDashboardListItem() {
  return null;
}
