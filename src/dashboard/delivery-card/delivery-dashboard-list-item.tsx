export function DeliveryDashboardListItem() {
  return null;
}
