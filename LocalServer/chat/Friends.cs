/*
 * Answers three commands on the ids kept in the player's own profile. Adding and removing change
 * that list and then send it back whole, as listing does, with the present state of each friend.
 */
namespace LocalServer.Chats;

/// <summary>A list of each player's own: whom he calls a friend needn't agree, nor know.</summary>
internal sealed class Friends(World world, States states)
{
    private const int Most = 50;
    private const string Full = "You have as many friends as can be.", Nobody = "There is no such player.";

    public void Register(Requests requests)
    {
        requests.Command("FRIENDS", (player, _) => List(player.Profile));
        requests.Command("FRIEND_ADD", (player, parameters) =>
        {
            int id = parameters.Number("profileId");
            var friends = player.Profile.Friends;
            if (id == player.Profile.Id || world.FindByProfile(id) == null)
                throw new Refusal(Nobody);
            // Being there already is checked before the limit, so adding a friend twice succeeds
            // even with a full list. With 49 friends the next goes in; with 50 the throw comes
            // before Add is called.
            if (!friends.Contains(id))
                friends.Add(friends.Count < Most ? id : throw new Refusal(Full));
            return List(player.Profile);
        });
        requests.Command("FRIEND_REMOVE", (player, parameters) =>
        {
            player.Profile.Friends.Remove(parameters.Number("profileId"));
            return List(player.Profile);
        });
    }

    /// <summary>
    /// Ids without a profile are left out of the answer, yet stay stored and count towards the
    /// limit.
    /// </summary>
    private JsonObject List(PlayerProfile profile) => new()
    {
        ["friends"] = new JsonArray([.. profile.Friends.Select(world.FindProfile).OfType<PlayerProfile>().Select(world.Describe).Select(friend => (JsonNode)new JsonObject
        {
            ["profile"] = friend.Id,
            ["name"] = friend.Name,
            ["head"] = friend.Avatar.Head.Atlas,
            ["headname"] = friend.Avatar.Head.Name,
            ["fraction"] = friend.Fraction.Id,
            ["state"] = states.Of(friend.Id),
        })]),
    };
}
