namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>What a tab shows of the player's private rooms.</summary>
public interface IPrivateChatView
{
    /// <summary>There are no rooms.</summary>
    void ShowNobody();

    /// <summary>An empty room, and all others beside it.</summary>
    void ShowRoom();

    /// <summary>What has been written there, and the line to write in.</summary>
    void ShowPosts(ChannelPage page);

    void AddPost(ChatPost post, bool isOwn);

    void RefreshRooms(PrivateChat chat);

    void ShowPlayerInfoPanel(PublicProfile participant, int state);

    void ShowPlayersListPanel();
}

/// <summary>
/// The player's conversations with one partner each. One room is open at a time: the server knows one for each player, so a
/// post names nobody.
/// </summary>
public sealed class PrivateChat(ChatTab tab, IPrivateChatView view)
{
    private const int NotWantedText = 45010;

    private PublicProfile? m_activeParticipant, m_lastActiveParticipant;
    private bool m_isEmpty;

    /// <summary>With whom the player is talking.</summary>
    public PublicProfile? Partner => m_activeParticipant;

    private static ClientChatData Data => ClientContext.ChatData!;

    /// <summary>Finds the room with that player, or asks for a new one.</summary>
    public static void Open(SceneComponent owner, PublicProfile partner, Action<PublicProfile> onOpened)
    {
        if (Data.HasRoomForParticipant(partner))
            onOpened(partner);
        else if (ChatRules.MayWrite())
            MainUI.AskWhenFree<PrivateChatNewRoomAnswer>(owner, new PrivateChatNewRoomRequest { ToId = partner.Id }, answer =>
            {
                if (!answer.Confirm)
                {
                    MainUI.Warn(Texts.Get(answer.Status == PrivateChatNewRoomAnswer.STATUS_SERVER_NEW_ROOM_DENIED ? NotWantedText : ChatRules.NotPossibleText));
                    return;
                }
                if (!answer.Created)
                    ChatRules.Tell(ChatRules.RoomFoundText, InfoFeedIconNames.Check, answer.Profile.Profile);
                Data.AddPartition(answer.Profile);
                onOpened(answer.Profile.Profile);
            });
    }

    public bool IsWith(PublicProfile player) => m_activeParticipant?.Id == player.Id;

    public void OpenTab(MessageListeners messages)
    {
        messages.Add<PrivateChatPostNotification>(OnMessageChatMessageReceived);
        MainUI.Screen.Chats.Changed += OnRoomsChanged;
        ShowRooms();
    }

    public void CloseTab()
    {
        MainUI.Screen.Chats.Changed -= OnRoomsChanged;
        TryCloseChatWithCurrentParticipant();
    }

    /// <summary>The room that opens with the tab, or at once when it is open.</summary>
    public void SelectNext(PublicProfile partner)
    {
        m_lastActiveParticipant = partner;
        if (tab.IsOpen)
            ShowRooms();
    }

    /// <summary>A press on a room. The one that is open shows the partner's card.</summary>
    public void OnSelectParticipantInList(PublicProfile partner, int state)
    {
        if (IsWith(partner))
            view.ShowPlayerInfoPanel(partner, state);
        else
            ChatWithParticipant(partner);
    }

    /// <param name="onSent">Only then is the text gone from the line.</param>
    public void TryToSendMessage(string text, Action onSent)
    {
        if (m_activeParticipant == null || MainUI.Map.MatchedToBattle)
            return;
        ChatRules.Track(ClientEventName.ChatEnterNewPost, CEParamNameI.ReceiverId, m_activeParticipant);
        MainUI.AskWhenFree(tab, new PrivateChatPostRequest { Text = text }, tab.WhileOpen<PrivateChatPostAnswer>(answer =>
        {
            if (answer.Confirm)
            {
                onSent();
                Show(answer.Post, isOwn: true);
            }
            else if (answer.Status != PrivateChatPostAnswer.STATUS_CHAT_BAN)
                MainUI.Warn(Texts.Get(answer.Status == PrivateChatPostAnswer.STATUS_SERVER_POST_DENIED ? NotWantedText : ChatRules.NotPossibleText));
        }));
    }

    public void TryToGetMoreMessages(long lastMessageId, Action<ChannelPage> onRead) => MainUI.AskWhenFree(
        tab, new PrivateChatHistoryRequest { MessageId = lastMessageId, Participant = m_activeParticipant! }, tab.WhileOpen<PrivateChatHistoryAnswer>(answer =>
        {
            if (!answer.Confirm || m_activeParticipant == null)
                return;
            MarkAsRead(answer.Posts);
            onRead(new(answer.Posts, answer.Finished));
        }));

    public void TryToIgnoreParticipant(PublicProfile participant) => MainUI.AskWhenFree<PrivateChatIgnoreAnswer>(
        tab, new PrivateChatIgnoreRequest { Participant = participant }, answer =>
        {
            if (!answer.Confirm)
                return;
            ChatRules.Tell(ChatRules.IgnoredText, InfoFeedIconNames.X, answer.Participant);
            MainUI.Screen.Chats.Forget(answer.Participant);
        });

    private void ShowRooms()
    {
        if (Data.ParticipantsCount == 0)
            view.ShowNobody();
        else if (GetTopItem() is var partner && IsWith(partner))
            view.ShowPlayersListPanel();
        else
            ChatWithParticipant(partner);
    }

    /// <summary>The partner who was asked for, the last one, or the one who has written last.</summary>
    private PublicProfile GetTopItem() => m_lastActiveParticipant != null && Data.HasRoomForParticipant(m_lastActiveParticipant)
        ? m_lastActiveParticipant
        : Data.PrivatePartitions.MaxBy(room => room.Date)!.Profile;

    private void ChatWithParticipant(PublicProfile partner)
    {
        TryCloseChatWithCurrentParticipant();
        m_activeParticipant = partner;
        view.ShowRoom();
        view.RefreshRooms(this);
        MainUI.AskWhenFree(tab, new PrivateChatJoinRequest { To = partner }, tab.WhileOpen<PrivateChatJoinAnswer>(answer =>
        {
            if (m_activeParticipant != partner)
                return;
            if (!answer.Confirm)
            {
                MainUI.Warn(Texts.Get(NotWantedText));
                return;
            }
            m_isEmpty = answer.Posts.Count == 0;
            view.ShowPosts(new(answer.Posts, answer.Finished));
            MarkAsRead(answer.Posts);
        }));
    }

    /// <summary>A room in which nobody has written is gone with it.</summary>
    private void TryCloseChatWithCurrentParticipant()
    {
        if (m_activeParticipant == null)
            return;
        MainUI.Send(new PrivateChatLeaveRequest());
        if (m_isEmpty)
            Data.RemoveParticipant(m_activeParticipant);
        (m_lastActiveParticipant, m_activeParticipant, m_isEmpty) = (m_activeParticipant, null, false);
    }

    /// <summary>What the partner writes; posts of others only raise their counts.</summary>
    private void OnMessageChatMessageReceived(PrivateChatPostNotification message)
    {
        if (!IsWith(message.Post.Sender))
            return;
        MainUI.Send(new PrivateChatReadRequest { Post = message.Post });
        message.Post.Read = true;
        Show(message.Post, isOwn: false);
    }

    private void Show(ChatPost post, bool isOwn)
    {
        m_isEmpty = false;
        Data.GetPartitionById(m_activeParticipant!.Id)?.Date = post.Date;
        view.AddPost(post, isOwn);
        view.RefreshRooms(this);
    }

    /// <summary>The first room opens by itself, and the next one after a partner was ignored, here or on an invitation.</summary>
    private void OnRoomsChanged()
    {
        if (m_activeParticipant != null && Data.HasRoomForParticipant(m_activeParticipant))
        {
            view.RefreshRooms(this);
            return;
        }
        TryCloseChatWithCurrentParticipant();
        ShowRooms();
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
        MainUI.Screen.Chats.NoteRead(m_activeParticipant!);
    }
}
