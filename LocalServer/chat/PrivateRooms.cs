/*
 * Keeps private talks between two profiles and tells each side what the other does. Posts lie in
 * Talks under a name made of both ids, while two dictionaries hold what isn't stored: who has
 * joined which room, by account, and who has opened one, by profile. A player opens or joins a
 * room first; writing and marking as read then go by the joined partner, not by anything in the
 * request. With the first post the opened entry is dropped, as the stored talk now keeps the room
 * in the list.
 */
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages.chat.privatechat;

namespace LocalServer.Chats;

/// <summary>Rooms of two. One that nobody has written in lasts only as long as somebody looks at it.</summary>
internal sealed class PrivateRooms
{
    /// <summary>Beyond these, the room with the oldest last post makes way. Its posts stay: the partner may still have it, and either can open it again.</summary>
    public const int RoomsEach = 20;

    private readonly World world;
    private readonly Talks talks;
    private readonly States states;
    private readonly Writing writing;

    /// <summary>The partner with whom an account has joined his room.</summary>
    private readonly Dictionary<int, int> joined = [];

    /// <summary>The partner with whom a profile has opened a room last. Until somebody writes, there is no more to the room.</summary>
    private readonly Dictionary<int, int> opened = [];

    public PrivateRooms(World world, Talks talks, States states, Writing writing)
    {
        (this.world, this.talks, this.states, this.writing) = (world, talks, states, writing);
        world.Arrived += player =>
        {
            // This goes before RoomsOf, which would otherwise still list a room that he opened
            // earlier and nobody wrote in.
            Forget(player);
            foreach (var room in RoomsOf(player.Profile).Where(room => room.Unread > 0))
                player.Send(new PrivateChatUnreadCountNotification(room));
        };
        world.Ended += Forget;
    }

    /// <summary>Somebody wants nothing more to do with that profile.</summary>
    public event Action<Player, PlayerProfile>? Ignored;

    public void Register(Requests requests)
    {
        requests.Handle<PrivateChatNewRoomRequest, PrivateChatNewRoomAnswer>((player, request) =>
        {
            // The profile in To goes before the bare ToId, which counts only when To is missing.
            var partner = Find(request.To?.Id ?? request.ToId, PrivateChatNewRoomAnswer.STATUS_SERVER_NEW_ROOM_DENIED);
            bool isNew = Open(player, partner);
            return new(Describe(player.Profile, partner), isNew);
        });
        requests.Handle<PrivateChatJoinRequest, PrivateChatJoinAnswer>(Join);
        requests.Take<PrivateChatLeaveRequest>((player, _) => Leave(player));
        requests.Handle<PrivateChatHistoryRequest, PrivateChatHistoryAnswer>((player, request) =>
        {
            var partner = Find(request.Participant?.Id ?? 0, Refusal.NoReason);
            var page = Read(player.Profile.Id, partner.Id, request.MessageId);
            return new() { Posts = page.Posts, Finished = page.IsFinished };
        });
        requests.Handle<PrivateChatPostRequest, PrivateChatPostAnswer>(Post);
        requests.Take<PrivateChatReadRequest>((player, request) => MarkAsRead(player, request.Post?.Id ?? 0));
        requests.Handle<PrivateChatIgnoreRequest, PrivateChatIgnoreAnswer>(Ignore);
    }

    /// <summary>With whom he talks, but for those whom he ignores.</summary>
    public List<ChatProfile> RoomsOf(PlayerProfile profile) =>
        [.. PartnersOf(profile).Select(world.FindProfile).OfType<PlayerProfile>().Select(partner => Describe(profile, partner))];

    /// <summary>
    /// The smaller id comes first, so both partners reach the same talk: 7 with 3 and 3 with 7 both
    /// give "private 3 7".
    /// </summary>
    private static string NameOf(int one, int other) => $"private {Math.Min(one, other)} {Math.Max(one, other)}";

    private static bool IsOf(int profileId, StoredTalk room) => PartnerIn(room.Name, profileId) != null;

    /// <summary>
    /// In "private 3 7" the partner of 3 is 7 and that of 7 is 3, while 5 gets null. Names of
    /// another form, such as "support 3", give null too. Ids are compared as whole words, so 3
    /// doesn't match 37.
    /// </summary>
    private static int? PartnerIn(string name, int profileId) =>
        name.Split(' ') is ["private", var one, var other]
            ? one == $"{profileId}" ? int.Parse(other) : other == $"{profileId}" ? int.Parse(one) : null
            : null;

    /// <summary>
    /// Written rooms come first, by their newest post, then unwritten ones that either side has
    /// opened. Ignored partners are dropped before the cut to RoomsEach, so they take no place.
    /// Unwritten rooms come on top of that number, which is also how an old room that was cut off
    /// returns once it is opened again. Distinct removes a partner found both ways.
    /// </summary>
    private IEnumerable<int> PartnersOf(PlayerProfile profile)
    {
        // Sorting takes the last post of each room, so a stored private talk must have at least
        // one.
        var written = talks.All.Where(room => IsOf(profile.Id, room)).OrderByDescending(room => room.Posts[^1].Id).Select(room => PartnerIn(room.Name, profile.Id)!.Value);
        var unwritten = opened.Where(room => room.Key == profile.Id || room.Value == profile.Id).Select(room => room.Key == profile.Id ? room.Value : room.Key);
        return written.Where(IsWelcome).Take(RoomsEach).Concat(unwritten.Where(IsWelcome)).Distinct();

        bool IsWelcome(int id) => !profile.IsIgnoring(id);
    }

    /// <summary>
    /// Turns a missing person into a refusal with the status that fits the caller's request.
    /// </summary>
    private PlayerProfile Find(int profileId, sbyte refusal) => world.FindPerson(profileId) ?? throw new Refusal(refusal);

    private ChatProfile Describe(PlayerProfile of, PlayerProfile partner)
    {
        // A room without a talk gets the present time as its date and nothing unread. Only the
        // partner's posts count as unread, so the two sides see different numbers for the same
        // room.
        var posts = talks.Find(NameOf(of.Id, partner.Id))?.Posts;
        return new(world.Describe(partner), posts?.LastOrDefault()?.Date ?? World.Now, posts?.Count(post => post.Sender == partner.Id && !post.IsRead) ?? 0);
    }

    /// <summary>Tells whether there was none yet. To open it is to want to hear of the partner again.</summary>
    private bool Open(Player player, PlayerProfile partner)
    {
        var own = player.Profile;
        // Both refusals come before anything is changed, so a refused request doesn't forgive the
        // partner.
        if (partner.Id == own.Id)
            throw new Refusal(PrivateChatNewRoomAnswer.STATUS_SELF_ROOM);
        if (partner.IsIgnoring(own.Id))
            throw new Refusal(PrivateChatNewRoomAnswer.STATUS_SERVER_NEW_ROOM_DENIED);
        // Must come before the look at PartnersOf, which leaves out ignored partners: a room that
        // exists would seem new. It lifts a mute in the public channels as well.
        own.Forgive(partner.Id);
        if (PartnersOf(own).Contains(partner.Id))
            return false;
        // There is one entry for each profile. Opening a room with 8 after one with 5 replaces the
        // 5, and if nobody has written to it, that room is gone from both lists.
        opened[own.Id] = partner.Id;
        if (world.PlayerAs(partner.Id) is { IsAtMainScreen: true } other)
            other.Send(new PrivateChatNewRoomNotification(Describe(partner, own)));
        return true;
    }

    private void Leave(Player player)
    {
        // Only an unwritten room goes with him; a written one stays in his list through its talk.
        if (joined.Remove(player.AccountId, out int partner))
            Drop(player.Profile.Id, partner);
    }

    /// <summary>He may have opened the next room already, which stays.</summary>
    private void Drop(int opener, int partner)
    {
        if (opened.GetValueOrDefault(opener) == partner)
            opened.Remove(opener);
    }

    private void Forget(Player player)
    {
        // Rooms that others have opened with him stay, as they are kept under the ids of those
        // others.
        joined.Remove(player.AccountId);
        opened.Remove(player.Profile.Id);
    }

    private PrivateChatJoinAnswer Join(Player player, PrivateChatJoinRequest request)
    {
        var partner = Find(request.To?.Id ?? 0, PrivateChatJoinAnswer.STATUS_NOT_FOUND);
        // Open may refuse, and then he isn't joined. It is skipped for a room already in his list,
        // so he can still read one whose partner ignores him; Post is what refuses him there.
        if (!PartnersOf(player.Profile).Contains(partner.Id))
            Open(player, partner);
        // Takes the place of any room joined before, so an account is in one room at a time.
        joined[player.AccountId] = partner.Id;
        // With the highest possible id as the bound, reading starts from the newest post.
        var page = Read(player.Profile.Id, partner.Id, long.MaxValue);
        // His list counts how many of them are there.
        world.WhenSaved(() => world.Post(() => states.Tell(player, PartnersOf(player.Profile))));
        return new() { Posts = page.Posts, Finished = page.IsFinished };
    }

    private Page<PrivateChatPost> Read(int own, int partner, long before) => talks.Read(NameOf(own, partner), before, Describe);

    /// <summary>With all that the partner has written before, which his page may not show.</summary>
    private void MarkAsRead(Player player, long newest)
    {
        // Does nothing if he has joined no room or nobody has written in it yet. With newest at 5,
        // the partner's posts 3 and 5 become read and 6 stays unread; his own posts aren't
        // touched.
        if (!joined.TryGetValue(player.AccountId, out int partner) || talks.Find(NameOf(player.Profile.Id, partner)) is not { } talk)
            return;
        foreach (var post in talk.Posts.Where(post => post.Sender == partner && post.Id <= newest))
            post.IsRead = true;
    }

    private PrivateChatPost Describe(StoredPost post) => new()
    {
        Id = post.Id,
        Text = post.Text,
        Date = post.Date,
        Read = post.IsRead,
        Sender = world.Describe(world.FindProfile(post.Sender)!),
    };

    private PrivateChatPostAnswer Post(Player player, PrivateChatPostRequest request)
    {
        var own = player.Profile;
        // The room is the one he has joined, so Join has to come before the first post.
        if (!joined.TryGetValue(player.AccountId, out int partnerId))
            throw new Refusal(PrivateChatPostAnswer.STATUS_CLIENT_DOES_NOT_BELONG_TO_ROOM);
        string text = Writing.Clean(request.Text) ?? throw new Refusal(PrivateChatPostAnswer.STATUS_INVALID_TEXT);
        var partner = Find(partnerId, PrivateChatPostAnswer.STATUS_SERVER_POST_DENIED);
        if (partner.IsIgnoring(own.Id))
            throw new Refusal(PrivateChatPostAnswer.STATUS_SERVER_POST_DENIED);
        if (!writing.IsAllowed(player))
            return new() { Status = PrivateChatPostAnswer.STATUS_CHAT_BAN };
        var post = Describe(talks.Add(NameOf(own.Id, partnerId), own.Id, partnerId, text));
        // Either side may have opened the room, so both directions are dropped. The talk exists by
        // now and keeps the room in both lists.
        Drop(own.Id, partnerId);
        Drop(partnerId, own.Id);
        if (world.PlayerAs(partnerId) is { IsAtMainScreen: true } other)
        {
            other.Send(new PrivateChatPostNotification(post));
            // A partner who has this very room open gets only the post. Anybody else at the main
            // screen gets the new unread count too.
            if (joined.GetValueOrDefault(other.AccountId) != own.Id)
                other.Send(new PrivateChatUnreadCountNotification(Describe(partner, own)));
        }
        return new() { Post = post };
    }

    private PrivateChatIgnoreAnswer Ignore(Player player, PrivateChatIgnoreRequest request)
    {
        var other = Find(request.Participant?.Id ?? 0, PrivateChatIgnoreAnswer.STATUS_SERVER_IGNORE_DENIED);
        if (other.Id == player.Profile.Id)
            throw new Refusal(PrivateChatIgnoreAnswer.STATUS_SERVER_IGNORE_DENIED);
        // IsIgnoring turns false once AversionLength has passed, so a lapsed aversion can be
        // renewed, while a running one is refused.
        if (player.Profile.IsIgnoring(other.Id))
            throw new Refusal(PrivateChatIgnoreAnswer.STATUS_DOUBLE_IGNORE);
        player.Profile.Ignore(other.Id);
        // Raised after the profile has changed, so that listeners already find the aversion in it.
        Ignored?.Invoke(player, other);
        return new() { Participant = world.Describe(other) };
    }
}
