using com.stonecrow.vyr.entities.chat;

namespace LocalServer.Chats;

/// <summary>
/// A channel that a whole group reads. Each has its own messages but works alike: a player reads it while he has joined it,
/// and hears elsewhere of what names him.
/// </summary>
/// <param name="roomOf">The name under which his group's posts are kept; null when he is in no such group.</param>
/// <param name="describe">The post as this channel's clients know it.</param>
internal sealed class Channel<TPost>(
    World world, Talks talks, States states, Func<PlayerProfile, string?> roomOf, Func<StoredPost, TPost> describe, Func<TPost, Message> tell)
    where TPost : ChatPost
{
    private readonly Dictionary<int, string> joined = [];

    /// <summary>Everybody at his main screen reads it, joined or not.</summary>
    public bool IsForAll { get; init; }

    public Page<TPost> Join(Player player, sbyte refusal = Refusal.NoReason)
    {
        joined[player.AccountId] = RoomOf(player) ?? throw new Refusal(refusal);
        return Read(player, long.MaxValue);
    }

    /// <summary>Also for whoever comes from a battle: he leaves for it without a word.</summary>
    public void Leave(Player player) => joined.Remove(player.AccountId);

    public Page<TPost> Read(Player player, long before)
    {
        string room = joined.GetValueOrDefault(player.AccountId) ?? throw new Refusal();
        var writers = new HashSet<int>();
        var page = talks.Read(room, before, post =>
        {
            writers.UnionWith([post.Sender, post.Receiver]);
            return describe(post);
        }, post => !player.Profile.IsMuting(post.Sender));
        world.WhenSaved(() => world.Post(() => states.Tell(player, writers)));
        return page;
    }

    /// <param name="refusal">When he is in no such group.</param>
    public TPost Add(Player player, PublicProfile? receiver, string text, sbyte refusal = Refusal.NoReason)
    {
        string room = RoomOf(player) ?? throw new Refusal(refusal);
        var named = receiver == null ? null : world.PlayerAs(receiver.Id);
        if (named != null && RoomOf(named) != room)
            named = null;
        var post = describe(talks.Add(room, player.Profile.Id, receiver == null ? 0 : world.FindProfile(receiver.Id)?.Id ?? 0, text));
        Tell(room, post, player, named);
        return post;
    }

    /// <summary>A post of the server itself.</summary>
    public void Announce(string room, string text) => Tell(room, describe(talks.Add(room, 0, 0, text)), null, null);

    /// <summary>Nothing follows by itself: it stands beside the post, for whoever looks after the chat.</summary>
    public void Complain(Player player, TPost? post)
    {
        if (RoomOf(player) is { } room && talks.Find(room)?.Posts.Find(one => one.Id == post?.Id) is { } found
            && found.Sender != player.Profile.Id && !found.Complaints.Contains(player.Profile.Id))
            found.Complaints.Add(player.Profile.Id);
    }

    private string? RoomOf(Player player) => roomOf(player.Profile);

    private void Tell(string room, TPost post, Player? sender, Player? named) => world.Send(world.Players.Where(player =>
        player != sender && (IsForAll || player == named || joined.GetValueOrDefault(player.AccountId) == room)
        && (sender == null || !player.Profile.IsMuting(sender.Profile.Id))), tell(post));
}
