/*
 * Keeps a count of each medal in the profile, raised by Give when a contest ends or a noted deed
 * completes the campaign. Register also adds the medals to the profile's description and tells how
 * the campaign's popup is built.
 */
namespace LocalServer.Profiles;

/// <summary>Gives medals: for the first three places of each contest, and for a finished campaign.</summary>
internal sealed class Medals(World world)
{
    private const int CampaignMedal = 10, Places = 3, CampaignText = 44011;
    private const string CampaignPopup = "campaign medal";

    private List<MedalType> Types => world.Content.Profile.Medals;

    public void Register()
    {
        world.Describing += (profile, description) => description.Medals =
            [.. Types.Where(type => profile.Medals.ContainsKey(type.Id)).Select(type => new ProfileMedal { MedalType = type, Amount = profile.Medals[type.Id] })];
        world.ContestEnded += contest =>
        {
            // Each kind of contest has three numbers in a row: kind 1 gives 4, 5 and 6 for its
            // places. CampaignMedal is 10, so kinds have to stay below 3.
            foreach (var place in contest.Places.Where(place => place.Place <= Places))
                Give(place.ProfileId, (int)contest.Kind * Places + place.Place);
        };
        world.Deeds.Noted += (profile, deed, _) =>
        {
            // The check for the medal makes it a single one, though later victories are noted too.
            if (deed == "missions_won" && !profile.Medals.ContainsKey(CampaignMedal) && world.Content.Campaign.HasFinished(profile))
            {
                Give(profile.Id, CampaignMedal);
                world.Popups.Add(profile, CampaignPopup, CampaignMedal);
            }
        };
        world.Popups.Describe<int>(CampaignPopup, (_, id) => Types.Find(type => type.Id == id) is { } medal
            ? new RewardNotificationMessage { HeaderStr = medal.Name, String1 = $"{{#{CampaignText}}}", Medal = medal }
            : null);
    }

    private void Give(int profileId, int medal)
    {
        // Places whose id belongs to no person get nothing.
        if (world.FindPerson(profileId) is { } profile)
            profile.Medals[medal] = profile.Medals.GetValueOrDefault(medal) + 1;
    }
}
