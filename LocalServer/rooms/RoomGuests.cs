/*
 * Answers a client's question whom he could invite: the number of a relation picks a source of
 * profiles, and each one left after filtering becomes a JSON record. Register also hooks on fought
 * battles, which fill the companions that List later reads.
 */
namespace LocalServer.Rooms;

/// <summary>Whom a player can invite to a room: by how he knows them.</summary>
internal sealed class RoomGuests(World world)
{
    private const int Friends = 1, ClanMembers = 2, Companions = 3, Everybody = 4, MostListed = 50;

    public void Register(Requests requests)
    {
        // NoteCompanions moves a known number to the front instead of doubling it, so noting the
        // same battle twice does no harm.
        world.Deeds.Fought += (profile, outcome, _) => profile.NoteCompanions(outcome.Plan);
        requests.Command("ROOM_RELATION_INFO", (player, parameters) => List(player, parameters.Number("type")));
        // Clients report with whom they play. The battle knows it better.
        requests.Command("ROOM_BATTLE_ROLE", (_, _) => null);
    }

    private JsonArray List(Player player, int relation)
    {
        // An unknown relation gives an empty list, not a refusal.
        var profiles = relation switch
        {
            Friends => PersonsOf(player.Profile.Friends),
            ClanMembers => PersonsOf(world.Clans.Of(player.Profile)?.Members.Select(member => member.Id) ?? []),
            Companions => PersonsOf(player.Profile.Companions),
            Everybody => world.Players.Where(other => other.IsOnline).Select(other => other.Profile),
            _ => [],
        };
        // The asker is dropped before the cut, so he takes up none of the fifty places.
        return new([.. profiles.Where(profile => profile.Id != player.Profile.Id).Take(MostListed).Select(Describe)]);
    }

    /// <summary>
    /// Numbers for which no person is found drop out here, because OfType skips nulls.
    /// </summary>
    private IEnumerable<PlayerProfile> PersonsOf(IEnumerable<int> profiles) => profiles.Select(world.FindPerson).OfType<PlayerProfile>();

    private JsonNode Describe(PlayerProfile profile)
    {
        var head = world.Describe(profile).Avatar.Head;
        return new JsonObject
        {
            ["profile"] = profile.Id,
            ["name"] = profile.Name,
            ["fraction"] = profile.Fraction,
            ["stage"] = world.Content.Profile.RankOf(profile).Id,
            ["head"] = head.Atlas,
            ["headname"] = head.Name,
            ["state"] = (int)world.Presence.KnownStateOf(profile.Id),
        };
    }
}
