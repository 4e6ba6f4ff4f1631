export function CommunityDashboardListItem() {
  return null;
}
