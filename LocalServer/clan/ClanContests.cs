/*
 * Listens for ended contests and writes their results into the clans' histories. The handler
 * passes over war turns, notes members' own places down to the tenth, then hands the contest's
 * clans, best first, to Rank. Register belongs at start-up, once: a second subscription would
 * double each note and medal.
 */
using com.stonecrow.vyr.entities.clan;

namespace LocalServer;

/// <summary>What contests between players are for their clans: places in the histories, and medals for tournaments.</summary>
internal sealed class ClanContests(World world, Clans clans)
{
    private const int PlacesToTell = 10, PlacesWithMedals = 3;

    public void Register() => world.ContestEnded += contest =>
    {
        if (contest.Kind == ContestKind.WarTurn)
            return;
        bool isTournament = contest.Kind == ContestKind.Tournament;
        var members = contest.Places.Select(place => (place, profile: world.FindProfile(place.ProfileId))).Where(one => one.profile?.Clan > 0).ToList();
        foreach (var (place, profile) in members.Where(one => one.place.Place is > 0 and <= PlacesToTell))
        {
            if (clans.Of(profile!) is { } clan)
                clans.Note(clan, isTournament ? ClanHistory.STR_PARTICIPANT_TOURN_PLACE : ClanHistory.STR_PARTICIPANT_SKIRMISH_PLACE, profile, "", place.Place);
        }
        Rank(contest.Clans);
    };

    private void Rank(IEnumerable<int> best)
    {
        foreach (var (index, id) in best.Index())
        {
            if (clans.Find(id) is not { } clan)
                continue;
            int place = index + 1;
            // 0 stands for no place yet, and Math.Min alone would keep it for ever. From 5, a
            // third place makes 3 and an eighth changes nothing.
            clan.BestPlace = clan.BestPlace == 0 ? place : Math.Min(clan.BestPlace, place);
            clans.Note(clan, ClanHistory.STR_TOURN_PLACE, null, "", place);
            if (place > PlacesWithMedals)
                continue;
            // Three numbers belong to each kind: a kind of 2 would give 7, 8 and 9.
            int medal = (int)ContestKind.Tournament * PlacesWithMedals + place;
            clan.Medals[medal] = clan.Medals.GetValueOrDefault(medal) + 1;
            clans.Note(clan, ClanHistory.STR_TOURN_PRIZE, null);
        }
    }
}
