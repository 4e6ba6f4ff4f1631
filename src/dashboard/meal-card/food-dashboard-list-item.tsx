export function FoodDashboardListItem() {
  return null;
}
