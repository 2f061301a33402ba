/*
 * Shows two tabs: mails from NewMailManager, and missed invitations from NoticeUtils. RefreshRight
 * fills whichever is selected. Mails are drawn at once from what the manager holds and again when
 * its request calls back. Invitations take a detour: GetMailNotices asks Module for the players'
 * states, and the rows are filled only in ReceivePlayersStatus.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The mails, and the message centre with the invitations that were missed.</summary>
public sealed class GUINewMailWindow : GUIMainAbstractWindow
{
    private const string NoMailText = "暂无邮件!", NoInvitationsText = "暂无消息!";

    [FromTemplate] private GUITabBase m_system = null!, m_notice = null!;
    [FromTemplate] private UIScrollView m_right_src = null!, m_notice_src = null!;
    [FromTemplate] private NewMailSysItem m_mailRow = null!;
    [FromTemplate] private NewMailNoticeItem m_noticeRow = null!;
    [FromTemplate] private GUIMailActions m_actions = null!;
    [FromTemplate] private UILabel m_no_tip = null!;

    private CellList<NewMailSysItem> m_right_items = null!;
    private CellList<NewMailNoticeItem> m_notice_items = null!;

    private static NewMailManager Manager => ClientContext.NewMailManager;

    public override void OnActivated()
    {
        m_notice.UpdateRed(NoticeUtils.HasNewMailNotice);
        // A tab that is already selected is refreshed here; otherwise that is left to ClickTab,
        // the tab's ClickAction.
        if (m_system.IsSelected)
            RefreshRight(true);
        else
            m_system.TabSelect();
    }

    /// <param name="reset">Whether the list begins at its top again.</param>
    public void RefreshRight(bool reset)
    {
        // Comes before the tabs are told apart, since a late GetMails would bring the mail buttons
        // and the text for an empty mailbox into the message centre.
        Manager.RemoveMailCall();
        if (m_notice.IsSelected)
            GetMailNotices();
        else
        {
            GetMails();
            Manager.GetMailsRequest(GetMails);
        }
        if (reset)
            (m_notice.IsSelected ? m_notice_src : m_right_src).ResetPosition();
    }

    public void ReceivePlayersStatus(Dictionary<int, int> states)
    {
        // The states may arrive after the player has left the tab; then the invitations aren't
        // marked as read.
        if (!IsActive || !m_notice.IsSelected)
            return;
        NoticeUtils.SetNoticesRead();
        m_notice.UpdateRed(false);
        // Players missing from states are left out, which also lets the lookup below find each id.
        var known = NoticeUtils.NoticeMails.FindAll(notice => states.ContainsKey(notice.profileid));
        known.ForEach(notice => NewMailNoticeItem.Log(notice, isAnswer: false));
        m_notice_items.Fill(known, (row, notice) => row.InitWithNotice(notice, states[notice.profileid]));
    }

    protected override void OnCreated()
    {
        (m_right_items, m_notice_items) = (new(m_mailRow.SceneObject), new(m_noticeRow.SceneObject));
        m_system.ClickAction = m_notice.ClickAction = ClickTab;
        m_actions.Fetched = () =>
        {
            // Claiming may end after the window was left.
            if (IsActive)
                RefreshRight(true);
        };
    }

    protected override void OnDisabled()
    {
        Manager.RemoveMailCall();
        MailProxy.GetLateMails();
    }

    private void ClickTab()
    {
        if (IsActive)
            RefreshRight(true);
    }

    private void GetMails()
    {
        var all_mails = Manager.Mails;
        m_actions.Show(all_mails);
        ShowEmpty(all_mails.Count == 0, NoMailText);
        m_right_items.Fill(all_mails, (row, mail) => row.InitWithMailInfo(mail));
    }

    private void GetMailNotices()
    {
        m_actions.Show([]);
        ShowEmpty(NoticeUtils.NoticeMails.Count == 0, NoInvitationsText);
        // Several invitations from one player need one query: 7, 7, 9 is sent as 7, 9.
        if (NoticeUtils.NoticeMails.Count > 0)
            Module.GetPlayersState(new JsonArray([.. NoticeUtils.NoticeMails.Select(notice => notice.profileid).Distinct()]));
    }

    private void ShowEmpty(bool isEmpty, string text)
    {
        m_no_tip.SetActive(isEmpty);
        m_no_tip.Text = FixedTexts.Get(text);
    }
}
