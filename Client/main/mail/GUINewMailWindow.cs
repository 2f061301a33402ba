using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The mails, and the message centre with the invitations that were missed.</summary>
public sealed class GUINewMailWindow : GUIMainAbstractWindow
{
    private const int DeleteQuestion = 100009, FetchQuestion = 100010;
    private const float PauseBetweenActions = 3;

    [FromTemplate] private UIToggle m_mails = null!, m_notices = null!;
    [FromTemplate] private SceneObject m_noticesDot = null!;
    [FromTemplate] private UIScrollView m_list = null!;
    [FromTemplate] private UIGrid m_grid = null!, m_actions = null!;
    [FromTemplate] private NewMailSysItem m_mailRow = null!;
    [FromTemplate] private NewMailNoticeItem m_noticeRow = null!;
    [FromTemplate] private SceneObject m_fastDelete = null!, m_fastFetch = null!, m_empty = null!;
    [FromTemplate] private UILabel m_no_tip = null!;

    private readonly List<NewMailSysItem> m_mailRows = [];
    private readonly List<NewMailNoticeItem> m_noticeRows = [];

    /// <summary>When all mails may be deleted or claimed again, by the action's title.</summary>
    private readonly Dictionary<string, float> m_nextActions = [];

    private static NewMailManager Manager => ClientContext.NewMailManager;

    public override void OnActivated()
    {
        m_noticesDot.SetActive(NoticeUtils.HasNewMailNotice);
        if (m_mails.Value)
            RefreshRight(true);
        else
            m_mails.Value = true;
    }

    /// <summary>Another of the two was chosen.</summary>
    public void OnTab(bool isOn)
    {
        if (isOn && IsActive)
            RefreshRight(true);
    }

    /// <param name="reset">Whether the list begins at its top again.</param>
    public void RefreshRight(bool reset)
    {
        Manager.RemoveMailCall();
        if (m_notices.Value)
            GetMailNotices();
        else
        {
            GetMails();
            Manager.GetMailsRequest(GetMails);
        }
        if (reset)
            m_list.ResetPosition();
    }

    public void ReceivePlayersStatus(Dictionary<int, int> states)
    {
        if (!IsActive || !m_notices.Value)
            return;
        NoticeUtils.SetNoticesRead();
        m_noticesDot.SetActive(false);
        var known = NoticeUtils.NoticeMails.FindAll(notice => states.ContainsKey(notice.profileid));
        known.ForEach(notice => NewMailNoticeItem.Log(notice, isAnswer: false));
        Fill(m_noticeRows, m_noticeRow, known, (row, notice) => row.InitWithNotice(notice, states[notice.profileid]));
    }

    public void OnFastDelete() => Confirm("删除已读", DeleteQuestion, Manager.FastDelete);

    public void OnFastFetch() => Confirm("一键领取", FetchQuestion, () => Manager.FastFetch(() =>
    {
        if (this != null && IsActive)
            RefreshRight(true);
    }));

    protected override void OnDisabled() => Manager.RemoveMailCall();

    private void Confirm(string title, int question, Action action)
    {
        if (Clock.Time < m_nextActions.GetValueOrDefault(title))
            return;
        MainUI.Screen.GUICommonDialog.Show(FixedTexts.Get(title), Texts.Get(question), () =>
        {
            m_nextActions[title] = Clock.Time + PauseBetweenActions;
            action();
        });
    }

    private void GetMails()
    {
        var mails = Manager.Mails;
        m_fastDelete.SetActive(mails.Exists(mail => mail.IsDone));
        m_fastFetch.SetActive(mails.Exists(mail => mail.HasOpenGifts));
        m_actions.Reposition();
        ShowEmpty(mails.Count == 0, "暂无邮件!");
        m_noticeRows.ForEach(row => row.SetActive(false));
        Fill(m_mailRows, m_mailRow, mails, (row, mail) => row.InitWithMailInfo(mail));
    }

    private void GetMailNotices()
    {
        m_fastDelete.SetActive(false);
        m_fastFetch.SetActive(false);
        ShowEmpty(NoticeUtils.NoticeMails.Count == 0, "暂无消息!");
        m_mailRows.ForEach(row => row.SetActive(false));
        if (NoticeUtils.NoticeMails.Count > 0)
            Module.Send("PROFILE_STATUS_REQ", ("ids", new JsonArray([.. NoticeUtils.NoticeMails.Select(notice => notice.profileid).Distinct()])));
    }

    private void ShowEmpty(bool isEmpty, string text)
    {
        m_empty.SetActive(isEmpty);
        m_no_tip.Text = FixedTexts.Get(text);
    }

    private void Fill<TRow, TEntry>(List<TRow> rows, TRow prefab, List<TEntry> entries, Action<TRow, TEntry> fill)
        where TRow : SceneComponent
    {
        while (rows.Count < entries.Count)
            rows.Add(LoomTools.AddChild(m_grid.SceneObject, prefab.SceneObject)!.GetComponent<TRow>()!);
        foreach (var (index, row) in rows.Index())
        {
            row.SetActive(index < entries.Count);
            if (index < entries.Count)
                fill(row, entries[index]);
        }
        m_grid.Reposition();
    }
}

public sealed class NewMailSysItem : SceneComponent
{
    [FromTemplate] private UISprite m_read_icon = null!;
    [FromTemplate] private UILabel m_title_lable = null!, m_time_lable = null!;
    [FromTemplate] private SceneObject m_gift_icon = null!;

    /// <summary>Of the time: the usual one, and that of what is deleted soon.</summary>
    [FromTemplate] private Color[] m_colors = [];

    private MailInfo m_info = null!;

    public void InitWithMailInfo(MailInfo mail)
    {
        m_info = mail;
        m_read_icon.SpriteName = mail.IsNotice() ? "ic_announce" : mail.GetReadFlag() ? "ico_mail_read" : "ico_mail_new";
        m_read_icon.Alpha = mail.GetReadFlag() ? 0.6f : 1;
        m_title_lable.Text = Texts.Expand(mail.title);
        m_title_lable.Alpha = mail.GetReadFlag() ? 0.6f : 1;
        m_gift_icon.SetActive(mail.HasOpenGifts);
        m_time_lable.Text = MailAge.Describe(mail.GetDay());
        m_time_lable.Color = m_colors[MailAge.EndsSoon(mail.GetDay()) ? 1 : 0];
    }

    private void OnClick()
    {
        ClientContext.NewMailManager.Open(m_info);
        InitWithMailInfo(m_info);
        MainUI.Screen.MailInfoPanel.Show(m_info);
    }
}
