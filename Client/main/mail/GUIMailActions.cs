/*
 * Offers two buttons that work on the whole mailbox and hands the work to NewMailManager. Show
 * decides from the given mails which of them is visible; a click asks through the common dialog,
 * and only a yes notes the time and starts the action. Each action has its own pause.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What can be done with all mails at once: delete what is read, and claim all goods. Both ask first, and rest for a moment afterwards.</summary>
public sealed class GUIMailActions : SceneComponent
{
    private const int DeleteQuestion = 100009, FetchQuestion = 100010;
    private const float PauseBetweenActions = 3;
    private const string DeleteTitle = "删除已读", ClaimAllTitle = "一键领取";

    [FromTemplate] private SceneObject m_fastDelete = null!, m_fastFetch = null!;
    [FromTemplate] private UIGrid m_btn_grid = null!;

    /// <summary>
    /// Starting at -3 lets the first click through even at clock time 0: 0 - (-3) = 3.
    /// </summary>
    private float m_lastFastDelTime = -PauseBetweenActions, m_lastFastFetchTime = -PauseBetweenActions;

    /// <summary>Runs when all goods have been claimed.</summary>
    public Action? Fetched { get; set; }

    private static NewMailManager Manager => ClientContext.NewMailManager;

    /// <summary>
    /// An empty list hides both buttons.
    /// </summary>
    public void Show(List<MailInfo> mails)
    {
        m_fastDelete.SetActive(mails.Exists(mail => mail.IsDone));
        m_fastFetch.SetActive(!IsAllMailEmpty(mails));
        m_btn_grid.Reposition();
    }

    public void OnFastDelete()
    {
        if (Clock.Time - m_lastFastDelTime >= PauseBetweenActions)
            MainUI.Screen.GUICommonDialog.Show(FixedTexts.Get(DeleteTitle), Texts.Get(DeleteQuestion), OnFastDeleteAction);
    }

    public void OnFastFetch()
    {
        if (Clock.Time - m_lastFastFetchTime >= PauseBetweenActions)
            MainUI.Screen.GUICommonDialog.Show(FixedTexts.Get(ClaimAllTitle), Texts.Get(FetchQuestion), OnFastFetchAction);
    }

    private static bool IsAllMailEmpty(List<MailInfo> mails) => !mails.Exists(mail => mail.HasOpenGifts);

    private void OnFastDeleteAction()
    {
        // Noted on the yes, not on the click, so backing out costs no wait. A yes at 10 blocks new
        // questions until 13.
        m_lastFastDelTime = Clock.Time;
        Manager.FastDelete();
    }

    private void OnFastFetchAction()
    {
        m_lastFastFetchTime = Clock.Time;
        // Fetched is looked up when the claim is done, so a handler set in the meantime counts.
        Manager.FastFetch(() => Fetched?.Invoke());
    }
}
