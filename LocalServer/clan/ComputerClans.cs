using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>
/// Clans of commanders that the computer plays, so that whoever is alone on his machine finds company. They take in everybody whose
/// rank is high enough.
/// </summary>
internal sealed class ComputerClans(World world, Clans clans, ClanJoining joining)
{
    /// <summary>Those of players have higher numbers.</summary>
    public const int GreatestId = 100;

    /// <summary>A victory and a defeat.</summary>
    private const int StarsOfTwoBattles = 25;

    /// <summary>Each tenth star is from a tournament, the others are from the war.</summary>
    private const int ShareOfTournaments = 10;

    private static readonly TimeSpan Consideration = TimeSpan.FromSeconds(10);

    public void Register()
    {
        world.Post(AddAll);
        joining.Applied += (clan, profileId) =>
        {
            if (clan.Id <= GreatestId)
                DecideSoon(clan.Id, profileId);
        };
        // A timer doesn't outlive the server.
        world.Arrived += player =>
        {
            foreach (var clan in clans.All.Where(clan => clan.Id <= GreatestId && clan.Applications.Exists(call => call.Profile == player.Profile.Id)))
                DecideSoon(clan.Id, player.Profile.Id);
        };
    }

    private void DecideSoon(int clanId, int profileId) => world.After(Consideration, () => Decide(clans.Find(clanId)!, profileId));

    private void Decide(ClanRecord clan, int profileId)
    {
        if (!clan.Applications.Exists(call => call.Profile == profileId) || world.FindByProfile(profileId) is not { } account)
            return;
        var profile = account.Profiles.Find(one => one.Id == profileId)!;
        if (joining.FindObstacle(clan, account, profile) == null && clan.Members.Count < Clans.MostMembers)
            joining.Admit(clan, profile);
        else
            joining.Refuse(clan, profileId);
    }

    /// <summary>As many battles as bring so many stars, half of them won.</summary>
    private static ClanFigures ImagineBattles(int stars) => new(2 * stars / StarsOfTwoBattles, stars / StarsOfTwoBattles, stars);

    /// <summary>As the content has them now. The persons among their members stay.</summary>
    private void AddAll()
    {
        foreach (var source in world.Content.Clans)
        {
            var clan = clans.FindEver(source.Id) ?? clans.Add(new ClanRecord
            {
                Id = source.Id, Name = source.Name, Fraction = source.Fraction, Emblem = source.Emblem, LeastRank = source.LeastRank,
            });
            (clan.Name, clan.Emblem, clan.LeastRank, clan.Description) = (source.Name, source.Emblem, source.LeastRank, source.Description);
            var commanders = world.Commanders.All.Where(commander => commander.Clan == clan.Id).OrderByDescending(commander => commander.Stars).ToList();
            clan.Members.RemoveAll(member => world.Commanders.Find(member.Id) != null && !commanders.Exists(commander => commander.Id == member.Id));
            foreach (var commander in commanders.Where(commander => !clan.Members.Exists(member => member.Id == commander.Id)))
                clan.Members.Add(new ClanMember { Id = commander.Id, Stars = commander.Stars });
            clan.Leader = commanders[0].Id;
            int stars = clan.Members.Sum(member => member.Stars);
            if (clan.War.Battles == 0)
                clan.War = ImagineBattles(stars - stars / ShareOfTournaments);
            if (clan.Tournaments.Battles == 0)
                clan.Tournaments = ImagineBattles(stars / ShareOfTournaments);
        }
    }
}
