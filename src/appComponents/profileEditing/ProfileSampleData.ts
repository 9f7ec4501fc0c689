/** Long sample texts, for developers to check how a profile wraps and collapses them. */
export const ProfileSampleData = {
  bio: 'We began at a kitchen table with one box of finds and a borrowed lamp. Today we comb markets, attics and small workshops all year, clean and mend what we bring home, and show every piece live before it leaves us. Ask anything during a show: we like to turn things over, hold them to the light and tell where they came from.',
  announcement:
    'Our next show is on Friday evening, with two crates that nobody has opened yet. Everything bought during one show travels in one parcel, and parcels leave on Mondays and Thursdays. We are away in the last week of the month: orders from those days are sent first when we are back.',
};
