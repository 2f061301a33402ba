/*
 * Picks from the downloaded JSON the notices that fit the chosen zone, the channel and the present
 * time, and shows them. SetData is the way in: it replaces the list, decides whether the panel
 * opens, and has RefreshView lay it out. A single notice fills the whole width under its own
 * title; several get tabs, whose callbacks look the notice up by its index in m_notices.
 */
using System.Text.Json;

namespace com.stonecrow.vyr.platform;

/// <summary>A notice of the operator. Its times are seconds since 1970, both included.</summary>
public sealed record GameNotice(string Title, string Content, long? BeginTime, long? EndTime, int[]? ServerIDS, string[]? ChannelIDS)
{
    private const int EveryServer = 0;

    /// <summary>
    /// A notice without servers, channels or either time never applies, because a comparison with
    /// null is false. With times 100 and 200 it applies at 100 and at 200, but not at 201.
    /// </summary>
    public bool Applies(int zoneId, string channelId, long now) =>
        ServerIDS?.Any(id => id == zoneId || id == EveryServer) == true && ChannelIDS?.Any(id => id == channelId || id == ConfigData.Full) == true
        && BeginTime <= now && now <= EndTime;
}

/// <summary>The notices that apply to the chosen server now; with tabs when there are several.</summary>
public class ServerNoticeWindow : SceneComponent
{
    private const string NoticesTitle = "游戏公告";

    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private SceneObject m_labelNothing = null!;
    [FromTemplate] private GUIClickAction m_btnBgClose = null!;
    [FromTemplate] private SceneObject m_leftTab = null!;
    [FromTemplate] private TabBtnGroup m_tabBtnGroup = null!;
    [FromTemplate] private int m_leftBgWidth;

    private List<GameNotice> m_notices = [];
    /// <summary>
    /// The place and width of the text as the template has them, measured once. RefreshView changes
    /// both, so measuring again would add the shift a second time.
    /// </summary>
    private (float Left, int Width)? m_textBesideTabs;

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    public void OnClickBtnClose() => SetActive(false);

    /// <param name="isAuto">The player hasn't asked, so the panel stays closed without a notice.</param>
    public void SetData(string text, bool isAuto)
    {
        try
        {
            // The field is assigned only after parsing and filtering have succeeded, so unreadable
            // JSON leaves the former notices and the panel as they were. Null entries are dropped.
            m_notices = JsonMapper.ToObject<List<GameNotice>>(text)
                .FindAll(notice => notice?.Applies(ClientContext.ZoneID, ZintraManager.GetTrevikChannelID(), Utils.GetUtcTimeStamp()) == true);
        }
        catch (JsonException error)
        {
            SCDebug.Exception(error);
            return;
        }
        SetActive(m_notices.Count > 0 || !isAuto);
        RefreshView();
    }

    protected override void OnCreated() => m_btnBgClose.OnClickAction = OnClickBtnClose;

    private void RefreshView()
    {
        var hasTabs = m_notices.Count > 1;
        m_labelHeader.Text = m_notices is [var only] ? only.Title : FixedTexts.Get(NoticesTitle);
        m_labelNothing.SetActive(m_notices.Count == 0);
        m_leftTab.SetActive(hasTabs);
        var (left, width) = m_textBesideTabs ??= (m_labelText.Transform.LocalPosition.X, m_labelText.Width);
        // Without tabs the text takes over their room: with a tab width of 200, it moves 200 to
        // the left and grows 200 wider.
        var gained = hasTabs ? 0 : m_leftBgWidth;
        m_labelText.Transform.LocalPosition = m_labelText.Transform.LocalPosition with { X = left - gained };
        m_labelText.Width = width + gained;
        // With tabs, the text is left to OnSelectTab. Without any notice, the content is null and
        // ShowText empties the label.
        if (hasTabs)
            m_tabBtnGroup.InitTabs(m_notices.Count, 0, OnSelectTab, OnRefreshTab);
        else
            ShowText(m_notices.FirstOrDefault()?.Content);
    }

    private void OnRefreshTab(UIButton button, int index)
    {
        UIHelper.SetBtnSelectColor(button, false, "Tab");
        UIHelper.SetChildText(button, "Label", m_notices[index].Title);
    }

    private void OnSelectTab(UIButton previous, UIButton current, int index, bool isFirst)
    {
        UIHelper.SetBtnSelectColor(previous, false, "Tab");
        UIHelper.SetBtnSelectColor(current, true, "Tab");
        ShowText(m_notices[index].Content);
    }

    private void ShowText(string? text)
    {
        m_labelText.Text = text ?? "";
        // Otherwise a new text would appear scrolled as far as the one before it.
        m_scrollView.ResetPosition();
    }
}
