export const FollowingFeed = () => null;
