/*
 * Fills the support, news and rules channels of the menu's chat page. Each tab lets the base class
 * hide the shared panels and then shows its own. Support and news ask the server for posts and add
 * them when the answer comes; the rules only show texts. Support also listens for new posts,
 * reports what has been read and tells the server when the tab closes, while the news clear a
 * local count and store the time of the visit.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The player's questions to those who run the game.</summary>
public sealed class GUIMainNewChatSupportTab : GUIMainNewChatTab, ICanWriteMessages, ICanGetHistory
{
    private const int CaptionText = 64;

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => ClientContext.ChatData!.SupportUnreadCount;

    public override void OnActivated()
    {
        base.OnActivated();
        Window.PostsReconstructor.Show(this);
        Window.SupportInfoPanel.Show(SupportInfoPanelType.Support);
        // Listening starts before the join is asked for, so a post that comes right after joining
        // is not missed.
        Messages.Add<SupportChatPostNotification>(message =>
        {
            Window.PostsReconstructor.AddPost(message.Post, false);
            MarkAsRead([message.Post]);
        });
        // The posts panel is shared by the tabs, so the answer is wrapped in WhileOpen: one that
        // came after a switch would otherwise land among another channel's posts.
        MainUI.AskWhenFree(this, new SupportChatJoinRequest(), WhileOpen<SupportChatJoinAnswer>(answer =>
        {
            // Without a confirmation the entry panel stays hidden, because the base call hid it
            // and only the lines below show it again.
            if (!answer.Confirm)
                return;
            Window.PostsReconstructor.AddPostList(new(answer.Posts, answer.Finished));
            Window.EnterPost.Show(this);
            MarkAsRead(answer.Posts);
        }));
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        MainUI.Send(new SupportChatLeaveRequest());
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent)
    {
        // Once a battle is matched nothing is sent, and onSent is not called either.
        if (MainUI.Map.MatchedToBattle)
            return;
        ChatRules.Track(ClientEventName.ChatEnterNewPost, CEParamNameI.ReceiverId, null);
        MainUI.AskWhenFree(this, new SupportChatPostRequest { Text = text }, WhileOpen<SupportChatPostAnswer>(answer =>
        {
            if (!answer.Confirm)
            {
                MainUI.Hint(Texts.Get(ChatRules.NotPossibleText));
                return;
            }
            // Called only after the server has confirmed, so a refused message gives the hint and
            // never counts as sent. The post added is the one from the answer, not the typed text.
            onSent();
            Window.PostsReconstructor.AddPost(answer.Post, true);
        }));
    }

    /// <summary>
    /// Older posts go in above the others and are marked as read too, since unread ones may lie
    /// further back than the first page.
    /// </summary>
    public void TryToGetMoreMessages(long lastMessageId) =>
        MainUI.AskWhenFree(this, new SupportChatHistoryRequest { MessageId = lastMessageId }, WhileOpen<SupportChatHistoryAnswer>(answer =>
        {
            Window.PostsReconstructor.AddPostListToTop(new(answer.Posts, answer.Finished));
            MarkAsRead(answer.Posts);
        }));

    /// <summary>
    /// Sends one request for each post that came from the support and is still unread. Of an own
    /// post, a read answer and an unread answer, only the last is reported. The count then drops to
    /// zero whatever the list held, even if it was empty, and the mark on the tab is refreshed.
    /// </summary>
    private void MarkAsRead(List<SupportChatPost> posts)
    {
        foreach (var post in posts.Where(post => post is { FromSupport: true, Read: false }))
        {
            MainUI.Send(new SupportChatReadRequest { Post = post });
            // Set at once without waiting for an answer, so the same post object is not reported
            // again if it is passed in a second time.
            post.Read = true;
        }
        ClientContext.ChatData!.SupportUnreadCount = 0;
        UpdateRed();
    }
}

public enum SupportInfoPanelType { Support, Rules }

/// <summary>What the support is for, or what holds in the chat.</summary>
public sealed class GUIMainNewChatSupportInfoPanel : SceneComponent
{
    private const int SupportCaption = 64, SupportText = 833, RulesCaption = 105, RulesText = 801, FaqCaption = 158, FaqText = 2235;

    [FromTemplate] private UILabel m_labelCaption = null!, m_labelMessage = null!, m_headerFaq = null!, m_textFaq = null!;
    [FromTemplate] private SceneObject m_faqGo = null!;
    [FromTemplate] private GUIMainActionButton m_buttonFaq = null!;

    /// <summary>
    /// One panel serves two tabs, so all texts are set anew on each call, which also picks up a
    /// changed language. The FAQ texts are filled in either case, but their block is visible only
    /// for Support.
    /// </summary>
    public void Show(SupportInfoPanelType type)
    {
        bool isSupport = type == SupportInfoPanelType.Support;
        MainUI.Caption((m_labelCaption, isSupport ? SupportCaption : RulesCaption), (m_labelMessage, isSupport ? SupportText : RulesText),
            (m_headerFaq, FaqCaption), (m_textFaq, FaqText));
        m_buttonFaq.SetText(0, Texts.Get(FaqCaption));
        m_faqGo.SetActive(isSupport);
        SceneObject.SetActive(true);
    }

    protected override void OnCreated() => m_buttonFaq.Show(GUIMainSettingsBugsRightPanel.OpenFaq);

}

/// <summary>What is new in the game. Nobody can answer.</summary>
public sealed class GUIMainNewChatNewsTab : GUIMainNewChatTab, ICanGetHistory
{
    private const int CaptionText = 65;

    protected override string Caption => Texts.Get(CaptionText);

    protected override int Unread => ClientContext.ChatData!.NewsUnreadCount;

    public override void OnActivated()
    {
        base.OnActivated();
        Window.PostsReconstructor.Show(this);
        Window.NewsPanel.SetActive(true);
        MainUI.AskWhenFree(this, new NewsChatHistoryRequest(), WhileOpen<NewsChatHistoryAnswer>(answer =>
        {
            // Cleared in the answer and not on opening, so if no answer comes the news still count
            // as unread.
            ClientContext.ChatData!.NewsUnreadCount = 0;
            UpdateRed();
            // The server's clock is used, and the invariant culture keeps digits and calendar the
            // same on every device. Whoever reads the value back must parse this very pattern; as
            // it begins with the month, the strings do not sort by time.
            Preferences.SetString(ClientConfiguration.Instance.PrefKeys.LastNewsDate, Utils.ServerDateTimeNow.ToString("MM-dd-yyyy-HH-mm", CultureInfo.InvariantCulture));
            Preferences.Save();
            Window.PostsReconstructor.AddPostList(new(answer.Posts, answer.Finished));
        }));
    }

    /// <summary>
    /// Uses the same request as opening does, but with an id to go on from. The count and the
    /// stored time are left alone, as opening has dealt with them.
    /// </summary>
    public void TryToGetMoreMessages(long lastMessageId) => MainUI.AskWhenFree(this, new NewsChatHistoryRequest { MessageId = (int)lastMessageId },
        WhileOpen<NewsChatHistoryAnswer>(answer => Window.PostsReconstructor.AddPostListToTop(new(answer.Posts, answer.Finished))));
}

public sealed class GUIMainNewChatNewsPanel : SceneComponent, ILocalizable
{
    private const int NewsText = 847;

    [FromTemplate] private UILabel m_labelMessage = null!;

    public void OnLocalizationChange() => m_labelMessage.Text = Texts.Get(NewsText);

    /// <summary>
    /// Sets the first text; later ones come with a change of language.
    /// </summary>
    protected override void OnCreated() => OnLocalizationChange();
}

public sealed class GUIMainNewChatRulesTab : GUIMainNewChatTab
{
    private const int CaptionText = 66;

    protected override string Caption => Texts.Get(CaptionText);

    /// <summary>
    /// Neither the posts nor the entry panel is shown, so there is nothing to write in, and as no
    /// channel is joined, closing needs no step of its own.
    /// </summary>
    public override void OnActivated()
    {
        base.OnActivated();
        Window.SupportInfoPanel.Show(SupportInfoPanelType.Rules);
        Window.RulesInfoPanel.SetActive(true);
    }
}

public sealed class GUIMainNewChatRulesInfo : SceneComponent, ILocalizable
{
    private const int CaptionText = 66, RulesText = 819;

    [FromTemplate] private UILabel m_labelCaption = null!, m_labelMessage = null!;

    public void OnLocalizationChange() => MainUI.Caption((m_labelCaption, CaptionText), (m_labelMessage, RulesText));

    protected override void OnCreated() => OnLocalizationChange();
}
