/*
 * Serves four public channels that share one mechanism, Channel, and differ in three functions
 * given to it: which room a profile belongs to, how a stored post becomes a message and how that
 * message is announced. The request handlers clean the text, check for a ban where there is one
 * and leave the rest to the channel. A room name of null means that the profile has no room there,
 * which is how clan membership guards the faction and clan channels. Players are taken out of the
 * channels when they arrive, when they end and, for two of them, when they leave their clan.
 */
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages.chat.clan;
using com.stonecrow.vyr.messages.chat.commonchat;
using com.stonecrow.vyr.messages.chat.fraction;
using com.stonecrow.vyr.messages.chat.language;

namespace LocalServer.Chats;

/// <summary>The channels of all, of a faction, of a language and of a clan.</summary>
internal sealed class PublicChannels
{
    /// <summary>
    /// Announce and the general channel must use the same name, or announcements would land in a
    /// room that nobody reads.
    /// </summary>
    private const string GeneralRoom = "general";

    private readonly World world;
    private readonly Talks talks;
    private readonly Writing writing;
    private readonly Channel<CommonChatPost> general;
    private readonly Channel<FractionChatPost> faction;
    private readonly Channel<LanguageChatPost> language;
    private readonly Channel<ClanChatPost> clan;

    public PublicChannels(World world, Talks talks, States states, Writing writing)
    {
        (this.world, this.talks, this.writing) = (world, talks, writing);
        // The profile doesn't matter here, so everybody shares one room.
        general = new(world, talks, states, _ => GeneralRoom,
            post => Fill(new CommonChatPost(), post), post => new CommonChatPostNotification(post))
        { IsForAll = true };
        // Only who is in a clan speaks for the faction.
        faction = new(world, talks, states, profile => world.Clans.Of(profile) == null ? null : "faction " + profile.Fraction,
            post => Fill(new FractionChatPost(), post), post => new FractionChatPostNotification(post));
        // The room follows the chat language in the player's settings, so those who chose the same
        // one meet.
        language = new(world, talks, states, LanguageRoomOf,
            post => Fill(new LanguageChatPost(), post), post => new LanguageChatPostNotification(post));
        // Clan posts are built by their constructor, as Fill takes only kinds of CommonChatPost.
        clan = new(world, talks, states, ClanRoomOf,
            post => new ClanChatPost(post.Id, post.Text, post.Date, Describe(post.Receiver)!, Describe(post.Sender)!), post => new ClanChatPostNotification(post));
        // Whoever arrives is in no channel until he joins one, whatever was left from before.
        world.Arrived += Leave;
        world.Ended += Leave;
        world.Clans.Left += (_, profile) =>
        {
            // Somebody who isn't playing has no channel to be taken out of.
            if (world.PlayerAs(profile.Id) is not { } player)
                return;
            // The faction room is open only to members of a clan, so leaving the clan costs him
            // both.
            faction.Leave(player);
            clan.Leave(player);
        };
    }

    public void Register(Requests requests)
    {
        AddGeneral(requests);
        AddFaction(requests);
        AddLanguage(requests);
        AddClan(requests);
    }

    /// <summary>Written by the server, for everybody: a text with what stands in it, of which the second is a time in seconds.</summary>
    public void Announce(int textId, string word, int seconds, string subject) => general.Announce(GeneralRoom, $"{{#{textId}}}@{word.Replace('@', ' ')}@{seconds}@{subject}");

    private void AddGeneral(Requests requests)
    {
        requests.Handle<CommonChatJoinRequest, CommonChatJoinAnswer>((player, _) =>
        {
            // The first page comes with joining; older ones are asked for by history requests with
            // a MessageId.
            var page = general.Join(player);
            return new() { Posts = page.Posts, Finished = page.IsFinished, BannedIdentifiers = writing.Banned };
        });
        requests.Take<CommonChatLeaveRequest>((player, _) => general.Leave(player));
        requests.Handle<CommonChatHistoryRequest, CommonChatHistoryAnswer>((player, request) =>
        {
            var page = general.Read(player, request.MessageId);
            return new() { Posts = page.Posts, Finished = page.IsFinished };
        });
        requests.Handle<CommonChatPostRequest, CommonChatPostAnswer>((player, request) =>
        {
            // CleanCall gets the player as well as the text, and only the general channel uses it;
            // the others go through Clean. The text is checked before the ban, so a banned player
            // who sends a bad text is told of the text.
            string text = writing.CleanCall(player, request.Text) ?? throw new Refusal(CommonChatPostAnswer.STATUS_INVALID_TEXT);
            // A ban comes back as a status in an ordinary answer, not as a thrown refusal, and
            // nothing is added.
            return writing.IsAllowed(player) ? new() { Post = general.Add(player, request.Receiver, text) } : new() { Status = CommonChatPostAnswer.STATUS_CHAT_BAN };
        });
        // Muting isn't bound to a channel: the general, faction and language channels write to the
        // same list in the profile.
        requests.Handle<CommonChatIgnoreRequest, CommonChatIgnoreAnswer>((player, request) => new() { Profile = Mute(player, request.Participant) });
        requests.Take<CommonChatComplaintRequest>((player, request) => general.Complain(player, request.Post));
    }

    private void AddFaction(Requests requests)
    {
        requests.Handle<FractionChatJoinRequest, FractionChatJoinAnswer>((player, _) =>
        {
            // The status is for players without a clan, for whom the room function gives null.
            var page = faction.Join(player, FractionChatJoinAnswer.STATUS_DOES_NOT_BELONG_TO_CLAN);
            return new() { Posts = page.Posts, Finished = page.IsFinished, BannedIdentifiers = writing.Banned };
        });
        requests.Take<FractionChatLeaveRequest>((player, _) => faction.Leave(player));
        requests.Handle<FractionChatHistoryRequest, FractionChatHistoryAnswer>((player, request) =>
        {
            var page = faction.Read(player, request.MessageId);
            return new(page.Posts, page.IsFinished);
        });
        requests.Handle<FractionChatPostRequest, FractionChatPostAnswer>((player, request) =>
        {
            string text = Writing.Clean(request.Text) ?? throw new Refusal(FractionChatPostAnswer.STATUS_INVALID_TEXT);
            // Add gets no status of its own here, unlike Join above.
            return writing.IsAllowed(player) ? new() { Post = faction.Add(player, request.Receiver, text) } : new() { Status = FractionChatPostAnswer.STATUS_CHAT_BAN };
        });
        requests.Handle<FractionChatIgnoreRequest, FractionChatIgnoreAnswer>((player, request) => new(Mute(player, request.Profile)));
        requests.Take<FractionChatComplaintRequest>((player, request) => faction.Complain(player, request.Post));
    }

    private void AddLanguage(Requests requests)
    {
        requests.Handle<LanguageChatJoinRequest, LanguageChatJoinAnswer>((player, _) =>
        {
            var page = language.Join(player);
            return new() { Posts = page.Posts, Finished = page.IsFinished, BannedIdentifiers = writing.Banned };
        });
        requests.Take<LanguageChatLeaveRequest>((player, _) => language.Leave(player));
        requests.Handle<LanguageChatHistoryRequest, LanguageChatHistoryAnswer>((player, request) =>
        {
            var page = language.Read(player, request.MessageId);
            return new(page.Posts, page.IsFinished);
        });
        requests.Handle<LanguageChatPostRequest, LanguageChatPostAnswer>((player, request) =>
        {
            string text = Writing.Clean(request.Text) ?? throw new Refusal(LanguageChatPostAnswer.STATUS_INVALID_TEXT);
            // Compares the rooms of both, so a receiver with another chat language is refused
            // before the ban is looked at. A receiver whose id has no profile passes this check
            // and goes on to Add.
            if (request.Receiver != null && world.FindProfile(request.Receiver.Id) is { } named && LanguageRoomOf(named) != LanguageRoomOf(player.Profile))
                throw new Refusal(LanguageChatPostAnswer.STATUS_RECIPIENT_DOES_NOT_BELONG_TO_YOUR_LANGUAGE);
            return writing.IsAllowed(player) ? new(language.Add(player, request.Receiver, text)) : new() { Status = LanguageChatPostAnswer.STATUS_CHAT_BAN };
        });
        requests.Handle<LanguageChatIgnoreRequest, LanguageChatIgnoreAnswer>((player, request) => new() { Profile = Mute(player, request.Participant) });
        requests.Take<LanguageChatComplaintRequest>((player, request) => language.Complain(player, request.Post));
    }

    /// <summary>Its members are among themselves: there are neither bans nor complaints.</summary>
    private void AddClan(Requests requests)
    {
        requests.Handle<ClanChatJoinRequest, ClanChatJoinAnswer>((player, _) =>
        {
            // Has to come first: the member list below takes for granted that the player has a
            // clan, and Join is given the status for those who have none.
            var page = clan.Join(player, ClanChatJoinAnswer.STATUS_DOES_NOT_BELONG_TO_CLAN);
            return new() { Participants = world.Clans.DescribeMembers(world.Clans.Of(player.Profile)!), Posts = page.Posts, Finished = page.IsFinished };
        });
        requests.Take<ClanChatLeaveRequest>((player, _) => clan.Leave(player));
        requests.Handle<ClanChatHistoryRequest, ClanChatHistoryAnswer>((player, request) =>
        {
            var page = clan.Read(player, request.MessageId);
            return new() { Posts = page.Posts, Finished = page.IsFinished };
        });
        // The text is cleaned while the arguments are made, so a bad text is refused before Add
        // looks at the membership.
        requests.Handle<ClanChatPostRequest, ClanChatPostAnswer>((player, request) => new()
        {
            Post = clan.Add(player, request.Receiver, Writing.Clean(request.Text) ?? throw new Refusal(ClanChatPostAnswer.STATUS_INVALID_POST_SIZE),
                ClanChatPostAnswer.STATUS_DOES_NOT_BELONG_TO_CLAN),
        });
        // His own posts don't count. With 10 as the last read, posts 9, 11 and 12, and 11 written
        // by himself, the answer is 1. Without a clan it is 0.
        requests.Handle<ClanChatUnreadPostsAmountRequest, ClanChatUnreadPostsAmountAnswer>((player, request) =>
            new() { UnreadClanPostsAmount = CountClanPosts(player.Profile, request.LastClanPostId) });
    }

    /// <summary>What others have written to his clan since that post.</summary>
    public int CountClanPosts(PlayerProfile profile, int lastRead) =>
        ClanRoomOf(profile) is { } room ? talks.PostsIn(room).Count(post => post.Id > lastRead && post.Sender != profile.Id) : 0;

    /// <summary>
    /// Worked out anew at each call, so changed settings count from the next one. The profile must
    /// belong to an account, as the result of FindByProfile is used without a check.
    /// </summary>
    private string LanguageRoomOf(PlayerProfile profile) => "language " + PlayerSettings.ChatLanguageOf(world, world.FindByProfile(profile.Id)!);

    /// <summary>
    /// Null without a clan; callers take that as having no room.
    /// </summary>
    private string? ClanRoomOf(PlayerProfile profile) => world.Clans.Of(profile) is { } clan ? "clan " + clan.Id : null;

    private PublicProfile Mute(Player player, PublicProfile? named)
    {
        // A missing profile, his own and an unknown one are all refused with the same status of
        // the general channel, whichever channel was asked.
        if (named == null || named.Id == player.Profile.Id || world.FindProfile(named.Id) is not { } other)
            throw new Refusal(CommonChatIgnoreAnswer.STATUS_SELF_IGNORE);
        // Muting again starts the time anew and isn't refused, unlike ignoring in private rooms.
        // Ignored stays as it is, so private talks with that profile go on.
        player.Profile.MutedSince[other.Id] = World.Now;
        return world.Describe(other);
    }

    /// <summary>
    /// Fills a post that the caller has just made, so one method serves the three kinds derived
    /// from CommonChatPost. Sender or Receiver becomes null when its id has no profile; the "!"
    /// only quiets the compiler.
    /// </summary>
    private TPost Fill<TPost>(TPost post, StoredPost stored)
        where TPost : CommonChatPost
    {
        (post.Id, post.Text, post.Date) = (stored.Id, stored.Text, stored.Date);
        (post.Sender, post.Receiver) = (Describe(stored.Sender)!, Describe(stored.Receiver)!);
        return post;
    }

    private PublicProfile? Describe(int profileId) => world.FindProfile(profileId) is { } profile ? world.Describe(profile) : null;

    /// <summary>
    /// Runs for every arrival too, so Leave of a channel has to bear players who never joined it.
    /// </summary>
    private void Leave(Player player)
    {
        general.Leave(player);
        faction.Leave(player);
        language.Leave(player);
        clan.Leave(player);
    }
}
