/*
 * Keeps the client's chat data in step with the server's pushes and with what the player reads.
 * Listen hangs the handlers on the listeners it is given, while Forget, NoteRead and NoteClanPosts
 * let other code change the same data. Whatever changes the data writes it first and announces
 * afterwards, so that listeners find the new counts.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>Bans, new private rooms and what is unread.</summary>
public sealed class ChatPushes : Pushes
{
    private const int BannedForText = 822;

    private static ClientChatData Data => ClientContext.ChatData!;

    public override void Listen(MessageListeners listeners)
    {
        listeners.Add<ChatBanNotification>(ban => MainUI.Warn(Texts.Format(ban.Message, Texts.Get(BannedForText), GUIUtils.FormatLocalizedTime(ban.Seconds))));
        listeners.Add<PrivateChatNewRoomNotification>(room =>
        {
            Data.AddPartition(room.Profile);
            Announce();
        });
        listeners.Add<PrivateChatUnreadCountNotification>(count => NoteRoom(count.ChatProfile));
        listeners.Add<SupportChatUnreadCountNotification>(count =>
        {
            // Support posts use the plain announcement, so UpdateChatRedPoint is not raised for
            // them.
            Data.SupportUnreadCount = count.Count;
            Announce();
        });
        // These come whether a list that shows them is there or not.
        listeners.Ignore<CommonChatPostNotification>();
        listeners.Ignore<RoommateChatBanNotification>();
        listeners.Ignore<ProfileChangeState>();
        listeners.Ignore<ProfileChangeStateList>();
        listeners.Ignore<ProfileStatisticsAnswer>();
    }

    /// <summary>The player wants nothing more to do with him.</summary>
    public void Forget(PublicProfile partner)
    {
        Data.RemoveParticipant(partner);
        AnnounceUnread();
    }

    public void NoteRead(PublicProfile partner)
    {
        // Without a partition for this partner nothing is set, but the announcement still goes
        // out.
        Data.GetPartitionById(partner.Id)?.Unread = 0;
        AnnounceUnread();
    }

    public void NoteClanPosts(int unread)
    {
        Data.UnreadClanPostsAmount = unread;
        Announce();
    }

    private void NoteRoom(ChatProfile room)
    {
        // A known room has only its count and date replaced. An unknown one is added whole, so a
        // count may arrive before its room.
        if (Data.GetPartitionById(room.Profile.Id) is { } known)
            (known.Unread, known.Date) = (room.Unread, room.Date);
        else
            Data.AddPartition(room);
        AnnounceUnread();
    }

    /// <summary>The chat bar, too, counts what friends have written.</summary>
    private void AnnounceUnread()
    {
        Announce();
        EventManager.Dispath(EventID.UpdateChatRedPoint, null);
    }
}
