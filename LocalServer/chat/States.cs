/*
 * Turns what the server knows of a player's presence into the state codes of the client. They go
 * out in three ways: one when a client asks for a profile, one to all other players when
 * somebody's presence changes, and a list through Tell.
 */
using com.stonecrow.vyr.messages.profile;

namespace LocalServer.Chats;

/// <summary>Tells who is there. Clients take everybody for absent until they hear otherwise.</summary>
internal sealed class States(World world)
{
    public void Register(Requests requests)
    {
        requests.Take<CheckProfileStateRequest>((player, request) =>
        {
            if (request.Profile is { } profile && world.FindProfile(profile.Id) is { } found)
                player.Send(new ProfileChangeState(world.Describe(found), Of(found.Id)));
        });
        world.Presence.Changed += player =>
            world.Send(world.Players.Where(other => other != player), new ProfileChangeState(world.Describe(player.Profile), Of(player.Profile.Id)));
    }

    public void Tell(Player player, IEnumerable<int> profiles)
    {
        var changes = new OrderedDictionary<PublicProfile, int>();
        // Repeated ids are dropped first, since Add throws on a key that is already there. Unknown
        // ones are passed over.
        foreach (int id in profiles.Distinct())
            if (world.FindProfile(id) is { } profile)
                changes.Add(world.Describe(profile), Of(id));
        if (changes.Count > 0)
            player.Send(new ProfileChangeStateList(changes));
    }

    /// <summary>
    /// Nobody playing as that profile means offline, without asking Presence. States not named
    /// below count as online.
    /// </summary>
    public int Of(int profileId) => world.PlayerAs(profileId) is not { } player ? ProfileChangeState.OFFLINE : world.Presence.Of(player.AccountId) switch
    {
        PlayerState.InBattle => ProfileChangeState.BATTLE,
        PlayerState.Cut => ProfileChangeState.PAUSE,
        PlayerState.Offline => ProfileChangeState.OFFLINE,
        _ => ProfileChangeState.ONLINE,
    };
}
