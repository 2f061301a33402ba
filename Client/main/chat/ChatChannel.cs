/*
 * Gives the general, faction, language and clan chats one interface, though each has its own
 * messages. ChatChannel holds the shared rules: who may write, what is tracked and what the player
 * is told. Its public methods call the protected Send, SendMute and SendComplaint, in which an
 * heir builds its own request. Answers mostly pass through Ask, which runs the callback only when
 * the server confirms. ClanChannel also stores how far the player has read.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Posts as the server sends them: newest first.</summary>
public sealed record ChannelPage(IEnumerable<ChatPost> Posts, bool IsFinished)
{
    /// <summary>Players who may only read; null where nobody is banned.</summary>
    public List<int>? Banned { get; init; }

    /// <summary>Those who belong to the channel though they haven't written.</summary>
    public IEnumerable<PublicProfile> Members { get; init; } = [];
}

/// <summary>
/// A channel that many read, whatever its messages are called. Each request waits for its turn, and its answer comes only
/// while the owner is still shown.
/// </summary>
public abstract class ChatChannel
{
    /// <summary>Says no when the player can't write now; a match that has been found needs no words.</summary>
    public void Post(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted)
    {
        // When this stops the post, onPosted isn't called, so a caller can't count on an answer to
        // each Post.
        if (MainUI.Map.MatchedToBattle || !ChatRules.MayWrite())
            return;
        // Tracked before the request goes out, so posts that the server then refuses are counted
        // too.
        ChatRules.Track(ClientEventName.ChatEnterNewPost, CEParamNameI.ReceiverId, receiver);
        Send(owner, text, receiver, onPosted);
    }

    /// <summary>
    /// The callback runs only when the server has confirmed; a refused join gives the owner no
    /// page.
    /// </summary>
    public abstract void Join(SceneComponent owner, Action<ChannelPage> onJoined);

    public abstract void Leave();

    /// <param name="before">The lowest number that is shown.</param>
    public abstract void ReadOlder(SceneComponent owner, long before, Action<ChannelPage> onRead);

    /// <summary>What others write.</summary>
    public abstract void Listen(MessageListeners listeners, Action<ChatPost> onPost);

    /// <summary>
    /// The feed message and onMuted wait for the server's confirmation and use the profile from its
    /// answer. The attempt itself is tracked at once.
    /// </summary>
    public void Mute(SceneComponent owner, PublicProfile player, Action<PublicProfile> onMuted)
    {
        ChatRules.Track(ClientEventName.ChatPlayerIgnore, CEParamNameI.ProfileId, player);
        SendMute(owner, player, muted =>
        {
            ChatRules.Tell(ChatRules.MutedText, InfoFeedIconNames.X, muted);
            onMuted(muted);
        });
    }

    /// <summary>Asks first.</summary>
    public void Complain(ChatPost post)
    {
        // A post without a sender has nobody to complain about. Whoever may not write may not
        // complain either.
        if (ChatRules.SenderOf(post) is not { } sender || !ChatRules.MayWrite())
            return;
        MainUI.Confirm(Texts.Format(ChatRules.AskComplaintText, MainUI.NameOf(sender)), () =>
        {
            // No answer is awaited: the request is sent and the player is told straight away.
            SendComplaint(post);
            ChatRules.Tell(ChatRules.ComplainedText, InfoFeedIconNames.Complaint, sender);
        });
    }

    /// <summary>
    /// An heir calls onPosted only after the server has confirmed, with the post from the answer
    /// and not the text that was typed.
    /// </summary>
    protected abstract void Send(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted);

    /// <summary>
    /// Does nothing by default, and then onMuted isn't called. ClanChannel leaves it so.
    /// </summary>
    protected virtual void SendMute(SceneComponent owner, PublicProfile player, Action<PublicProfile> onMuted)
    {
    }

    /// <summary>
    /// The heirs that override this cast the post to their own message type, so a post must go back
    /// to the channel it came from; another kind would throw.
    /// </summary>
    protected virtual void SendComplaint(ChatPost post)
    {
    }

    /// <param name="silent">A status that the server explains by itself.</param>
    protected static void Ask<TAnswer>(SceneComponent owner, Message request, Action<TAnswer> onConfirmed, sbyte silent = 0)
        where TAnswer : ConfirmationMessage, new() =>
        MainUI.AskWhenFree<TAnswer>(owner, request, answer =>
        {
            // A refusal ends in the general hint unless its status equals the silent one. As that
            // is 0 by default, a refusal with status 0 also passes without a word, and in no case
            // is the owner's callback run.
            if (answer.Confirm)
                onConfirmed(answer);
            else if (answer.Status != silent)
                MainUI.Hint(Texts.Get(ChatRules.NotPossibleText));
        });
}

/// <summary>
/// Tells of the player's own posts by an event as well as by the callback.
/// </summary>
public sealed class GeneralChannel : ChatChannel
{
    /// <summary>Under which the event of a new post holds it.</summary>
    public const string NewestPost = "msgs";

    /// <summary>
    /// Only the answer to joining carries the banned players. Pages from ReadOlder leave Banned at
    /// null and say nothing about bans.
    /// </summary>
    public override void Join(SceneComponent owner, Action<ChannelPage> onJoined) => Ask<CommonChatJoinAnswer>(
        owner, new CommonChatJoinRequest(), answer => onJoined(new(answer.Posts, answer.Finished) { Banned = answer.BannedIdentifiers }));

    public override void Leave() => MainUI.Send(new CommonChatLeaveRequest());

    public override void ReadOlder(SceneComponent owner, long before, Action<ChannelPage> onRead) => Ask<CommonChatHistoryAnswer>(
        owner, new CommonChatHistoryRequest { MessageId = before }, answer => onRead(new(answer.Posts, answer.Finished)));

    public override void Listen(MessageListeners listeners, Action<ChatPost> onPost) => listeners.Add<CommonChatPostNotification>(message => onPost(message.Post));

    /// <summary>
    /// A refusal because of a chat ban shows no hint here, as its status is passed to Ask as the
    /// silent one.
    /// </summary>
    protected override void Send(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted) => Ask<CommonChatPostAnswer>(
        owner, new CommonChatPostRequest { Receiver = receiver, Text = text }, answer =>
        {
            // The server sends it to all others only.
            EventManager.Dispath(EventID.GetGenLastMsg, new() { [NewestPost] = answer.Post });
            // Runs after the event, so listeners to the event have seen the post before the owner
            // gets it.
            onPosted(answer.Post);
        }, CommonChatPostAnswer.STATUS_CHAT_BAN);

    protected override void SendMute(SceneComponent owner, PublicProfile player, Action<PublicProfile> onMuted) => Ask<CommonChatIgnoreAnswer>(
        owner, new CommonChatIgnoreRequest { Participant = player }, answer => onMuted(answer.Profile));

    protected override void SendComplaint(ChatPost post) => MainUI.Send(new CommonChatComplaintRequest { Post = (CommonChatPost)post });
}

/// <summary>
/// Works like the general channel but raises no event: a player's own post comes back through
/// onPosted alone.
/// </summary>
public sealed class FactionChannel : ChatChannel
{
    public override void Join(SceneComponent owner, Action<ChannelPage> onJoined) => Ask<FractionChatJoinAnswer>(
        owner, new FractionChatJoinRequest(), answer => onJoined(new(answer.Posts, answer.Finished) { Banned = answer.BannedIdentifiers }));

    public override void Leave() => MainUI.Send(new FractionChatLeaveRequest());

    public override void ReadOlder(SceneComponent owner, long before, Action<ChannelPage> onRead) => Ask<FractionChatHistoryAnswer>(
        owner, new FractionChatHistoryRequest { MessageId = before }, answer => onRead(new(answer.Posts, answer.Finished)));

    public override void Listen(MessageListeners listeners, Action<ChatPost> onPost) => listeners.Add<FractionChatPostNotification>(message => onPost(message.Post));

    /// <summary>
    /// The ban status is silent here too; other refusals bring the general hint, save those with
    /// the status 0 only where it equals the silent one.
    /// </summary>
    protected override void Send(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted) => Ask<FractionChatPostAnswer>(
        owner, new FractionChatPostRequest { Receiver = receiver, Text = text }, answer => onPosted(answer.Post), FractionChatPostAnswer.STATUS_CHAT_BAN);

    protected override void SendMute(SceneComponent owner, PublicProfile player, Action<PublicProfile> onMuted) => Ask<FractionChatIgnoreAnswer>(
        owner, new FractionChatIgnoreRequest { Profile = player }, answer => onMuted(answer.Profile));

    protected override void SendComplaint(ChatPost post) => MainUI.Send(new FractionChatComplaintRequest { Post = (FractionChatPost)post });
}

/// <summary>Of all who have chosen the same language for their chat.</summary>
public sealed class LanguageChannel : ChatChannel
{
    private const int OtherLanguageText = 1987;

    public override void Join(SceneComponent owner, Action<ChannelPage> onJoined) => Ask<LanguageChatJoinAnswer>(
        owner, new LanguageChatJoinRequest(), answer => onJoined(new(answer.Posts, answer.Finished) { Banned = answer.BannedIdentifiers }));

    public override void Leave() => MainUI.Send(new LanguageChatLeaveRequest());

    public override void ReadOlder(SceneComponent owner, long before, Action<ChannelPage> onRead) => Ask<LanguageChatHistoryAnswer>(
        owner, new LanguageChatHistoryRequest { MessageId = before }, answer => onRead(new(answer.Posts, answer.Finished)));

    public override void Listen(MessageListeners listeners, Action<ChatPost> onPost) => listeners.Add<LanguageChatPostNotification>(message => onPost(message.Post));

    /// <summary>
    /// Doesn't use Ask, because a refusal has three outcomes here. A receiver with another chat
    /// language is named in a warning, a ban stays silent, and the rest get the general hint. The
    /// first of these presupposes a receiver, so the name is read without a test for null.
    /// </summary>
    protected override void Send(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted) =>
        MainUI.AskWhenFree<LanguageChatPostAnswer>(owner, new LanguageChatPostRequest(receiver, text), answer =>
        {
            if (answer.Confirm)
                onPosted(answer.Post);
            else if (answer.Status == LanguageChatPostAnswer.STATUS_RECIPIENT_DOES_NOT_BELONG_TO_YOUR_LANGUAGE)
                MainUI.Warn(Texts.Format(OtherLanguageText, MainUI.NameOf(receiver!)));
            else if (answer.Status != LanguageChatPostAnswer.STATUS_CHAT_BAN)
                MainUI.Hint(Texts.Get(ChatRules.NotPossibleText));
        });

    protected override void SendMute(SceneComponent owner, PublicProfile player, Action<PublicProfile> onMuted) => Ask<LanguageChatIgnoreAnswer>(
        owner, new LanguageChatIgnoreRequest { Participant = player }, answer => onMuted(answer.Profile));

    protected override void SendComplaint(ChatPost post) => MainUI.Send(new LanguageChatComplaintRequest { Post = (LanguageChatPost)post });
}

/// <summary>Remembers the last post that was shown, from which the server counts the unread ones.</summary>
public sealed class ClanChannel : ChatChannel
{
    public override void Join(SceneComponent owner, Action<ChannelPage> onJoined) => Ask<ClanChatJoinAnswer>(owner, new ClanChatJoinRequest(), answer =>
    {
        // Posts come newest first, so the first is the latest one read. An empty chat gives null,
        // which Remember ignores.
        Remember(answer.Posts.FirstOrDefault());
        // Joining counts as reading, so the unread count goes to zero before the owner draws the
        // page.
        MainUI.Screen.Chats.NoteClanPosts(0);
        onJoined(new(answer.Posts, answer.Finished) { Members = answer.Participants.Select(member => member.Profile) });
    });

    public override void Leave()
    {
        // A player who is no longer in a clan has no clan chat to leave, so nothing is sent.
        if (MainUI.Player.Clan != null)
            MainUI.Send(new ClanChatLeaveRequest());
    }

    /// <summary>
    /// Passes the page on without looking at a confirmation, since it goes around Ask. The request
    /// takes an int, so the number has to fit one.
    /// </summary>
    public override void ReadOlder(SceneComponent owner, long before, Action<ChannelPage> onRead) => MainUI.AskWhenFree<ClanChatHistoryAnswer>(
        owner, new ClanChatHistoryRequest { MessageId = (int)before }, answer => onRead(new(answer.Posts, answer.Finished)));

    public override void Listen(MessageListeners listeners, Action<ChatPost> onPost) => listeners.Add<ClanChatPostNotification>(message =>
    {
        // While the channel is being listened to, a post counts as read on arrival, before the
        // owner has drawn it.
        Remember(message.Post);
        onPost(message.Post);
    });

    /// <summary>
    /// The receiver may be null and is passed on as it is; the exclamation mark only quiets the
    /// compiler and checks nothing.
    /// </summary>
    protected override void Send(SceneComponent owner, string text, PublicProfile? receiver, Action<ChatPost> onPosted) =>
        Ask<ClanChatPostAnswer>(owner, new ClanChatPostRequest(receiver!, text), answer =>
        {
            // The player's own post moves the mark too, so it isn't left behind as unread.
            Remember(answer.Post);
            onPosted(answer.Post);
        });

    private static void Remember(ChatPost? post)
    {
        if (post == null || MainUI.Player.Clan is not { } clan)
            return;
        // Clan and post are stored together, as in "12:345" for post 345 of clan 12, so a mark can
        // be told from that of another clan. There is one mark under this key, and the last call
        // wins without comparing numbers.
        Preferences.SetString(ClientConfiguration.Instance.PrefKeys.LastClanMessageRead, $"{clan.Id}:{post.Id}");
        Preferences.Save();
    }
}
