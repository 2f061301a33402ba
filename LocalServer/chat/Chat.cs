/*
 * Builds the chat services round one shared store of talks and hands the request registry to each
 * that serves requests. The constructor fixes the order: talks, states and Writing come first,
 * since the channels and rooms are given them. Logging in then gathers what these services know of
 * the player into a single answer: his rooms, his unread counts and the limits on what he writes.
 */
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages.chat;
using com.stonecrow.vyr.messages.chat.news;

namespace LocalServer.Chats;

/// <summary>All that players write to each other, and what the server has to say.</summary>
internal sealed class Chat
{
    private readonly World world;
    private readonly States states;
    private readonly Support support;
    private readonly Friends friends;

    public Chat(World world)
    {
        this.world = world;
        states = new(world);
        var talks = new Talks(world);
        Writing = new(world);
        // Writing has to be set above, for the property would still be null here and go into
        // Channels and Rooms as such.
        Channels = new(world, talks, states, Writing);
        Rooms = new(world, talks, states, Writing);
        support = new(world, talks);
        friends = new(world, states);
    }

    public Writing Writing { get; }

    public PublicChannels Channels { get; }

    public PrivateRooms Rooms { get; }

    private List<NewsChatPost> News => world.Content.Profile.News;

    public void Register(Requests requests)
    {
        requests.Handle<LoginToChatRequest, LoginToChatAnswer>(LogIn);
        // A MessageId of 0 asks for all the news, any other for older posts. Of posts stored as 1
        // to 5, a MessageId of 4 gives 3, 2, 1.
        requests.Handle<NewsChatHistoryRequest, NewsChatHistoryAnswer>((_, request) =>
            new([.. News.Where(post => request.MessageId == 0 || post.Id < request.MessageId).Reverse()], true));
        states.Register(requests);
        Channels.Register(requests);
        Rooms.Register(requests);
        support.Register(requests);
        friends.Register(requests);
        world.Notices.Register(requests);
    }

    /// <summary>
    /// Ignored leaves out profiles whose aversion has lapsed, though their ids are still stored,
    /// and ids without a profile.
    /// </summary>
    private LoginToChatAnswer LogIn(Player player, LoginToChatRequest request) => new()
    {
        PrivateParticipants = Rooms.RoomsOf(player.Profile),
        Ignored = [.. player.Profile.Ignored.Where(player.Profile.IsIgnoring).Select(world.FindProfile).OfType<PlayerProfile>().Select(world.Describe)],
        UnreadSupport = support.CountUnread(player.Profile),
        UnreadNews = News.Count(post => post.Date > request.LastNews),
        UnreadClanPostsAmount = Channels.CountClanPosts(player.Profile, request.LastClanPostId),
        Limitations = new ChatLimitations
        {
            Id = 1,
            MessageLength = Writing.Longest,
            SupportMessageLength = Writing.LongestToSupport,
            HistoryPartLength = Talks.PageLength,
            IgnoreTime = (int)PlayerProfile.AversionLength.TotalSeconds,
            ParticipantsAmount = 100,
            PrivateParticipants = PrivateRooms.RoomsEach,
            // Everybody may write.
            Rank = world.Content.Profile.ProfileRanks[0],
        },
    };
}
