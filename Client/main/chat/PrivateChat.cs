namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The room of two that a tab has open. The server knows one for each player, so a post names nobody.</summary>
public sealed class PrivateChat(SceneComponent owner)
{
    private const int NotWantedText = 45010;

    private bool m_isEmpty;

    public PublicProfile? Partner { get; private set; }

    /// <summary>Whose room shall open next; after a pause the last one.</summary>
    public PublicProfile? Next { get; set; }

    /// <summary>There is no room to be in any more, since the partner was ignored, or none yet.</summary>
    public bool IsNowhere => Partner == null || !Data.HasRoomForParticipant(Partner);

    private static ClientChatData Data => ClientContext.ChatData!;

    /// <summary>Finds the room with that player, or asks for a new one.</summary>
    public static void Open(SceneComponent owner, PublicProfile partner, Action<PublicProfile> onOpened)
    {
        if (Data.HasRoomForParticipant(partner))
            onOpened(partner);
        else if (ChatRules.MayWrite())
            MainUI.AskWhenFree<PrivateChatNewRoomAnswer>(owner, new PrivateChatNewRoomRequest { To = partner }, answer =>
            {
                if (!answer.Confirm)
                {
                    MainUI.Warn(Texts.Get(answer.Status == PrivateChatNewRoomAnswer.STATUS_SERVER_NEW_ROOM_DENIED ? NotWantedText : ChatRules.NotPossibleText));
                    return;
                }
                if (!answer.Created)
                    MainUIEventHelper.InfoFeed.AddMessageFmt(ChatRules.RoomFoundText, InfoFeedIconNames.Check, InfoFeedIconColors.White,
                        FeedbackNotificatorHelper.IFMain, MainUI.NameOf(answer.Profile.Profile));
                Data.AddPartition(answer.Profile);
                onOpened(answer.Profile.Profile);
            });
    }

    /// <summary>The partner whose room opens by itself: the one asked for, or the one who has written last. There has to be a room.</summary>
    public PublicProfile FindNext() =>
        Next != null && Data.HasRoomForParticipant(Next) ? Next : Data.PrivatePartitions.MaxBy(room => room.Date)!.Profile;

    public void Join(PublicProfile partner, Action<ChannelPage> onJoined)
    {
        Leave();
        Partner = partner;
        MainUI.AskWhenFree<PrivateChatJoinAnswer>(owner, new PrivateChatJoinRequest { To = partner }, answer =>
        {
            if (Partner != partner)
                return;
            if (!answer.Confirm)
            {
                Partner = null;
                MainUI.Warn(Texts.Get(NotWantedText));
                return;
            }
            m_isEmpty = answer.Posts.Count == 0;
            MarkAsRead(answer.Posts);
            onJoined(new(answer.Posts, answer.Finished));
        });
    }

    /// <summary>A room in which nobody has written is gone with it.</summary>
    public void Leave()
    {
        if (Partner == null)
            return;
        MainUI.Send(new PrivateChatLeaveRequest());
        if (m_isEmpty)
            Data.RemoveParticipant(Partner);
        (Next, Partner, m_isEmpty) = (Partner, null, false);
    }

    public void ReadOlder(long before, Action<ChannelPage> onRead) => MainUI.AskWhenFree<PrivateChatHistoryAnswer>(
        owner, new PrivateChatHistoryRequest { MessageId = before, Participant = Partner! }, answer =>
        {
            if (!answer.Confirm || Partner == null)
                return;
            MarkAsRead(answer.Posts);
            onRead(new(answer.Posts, answer.Finished));
        });

    public void Post(string text, Action<ChatPost> onPosted)
    {
        if (Partner == null || MainUI.Map.MatchedToBattle)
            return;
        ChatRules.Track(ClientEventName.ChatEnterNewPost, CEParamNameI.ReceiverId, Partner);
        MainUI.AskWhenFree<PrivateChatPostAnswer>(owner, new PrivateChatPostRequest { Text = text }, answer =>
        {
            if (answer.Confirm)
            {
                Note(answer.Post);
                onPosted(answer.Post);
            }
            else if (answer.Status != PrivateChatPostAnswer.STATUS_CHAT_BAN)
                MainUI.Warn(Texts.Get(answer.Status == PrivateChatPostAnswer.STATUS_SERVER_POST_DENIED ? NotWantedText : ChatRules.NotPossibleText));
        });
    }

    public void Ignore(PublicProfile partner, Action<PublicProfile> onIgnored) => MainUI.AskWhenFree<PrivateChatIgnoreAnswer>(
        owner, new PrivateChatIgnoreRequest { Participant = partner }, answer =>
        {
            if (answer.Confirm)
                onIgnored(answer.Participant);
        });

    /// <summary>What the partner writes; posts of others only raise their counts.</summary>
    public void Listen(MessageListeners listeners, Action<ChatPost> onPost) => listeners.Add<PrivateChatPostNotification>(message =>
    {
        if (Partner == null || message.Post.Sender.Id != Partner.Id)
            return;
        Note(message.Post);
        MainUI.Send(new PrivateChatReadRequest { Post = message.Post });
        message.Post.Read = true;
        onPost(message.Post);
    });

    private void Note(ChatPost post)
    {
        m_isEmpty = false;
        Data.GetPartitionById(Partner!.Id)?.Date = post.Date;
    }

    private void MarkAsRead(List<PrivateChatPost> posts)
    {
        foreach (var post in posts.Where(post => !post.Read && !ChatRules.IsOwn(post.Sender)))
        {
            // Right before a battle the connection is about to close.
            if (GUIMainWindowTabBattle.CanSendMessages())
                MainUI.Send(new PrivateChatReadRequest { Post = post });
            post.Read = true;
        }
        MainUI.Screen.Chats.NoteRead(Partner!);
    }
}
