/*
 * Shows one mail with its goods and lets the player claim or delete it. Show pushes the mail and
 * Fill draws it. Claiming only sends a request through NewMailManager; when the goods are granted,
 * the manager raises ReceiveMailGift, and ReceiveGift marks the mail and fills the window again.
 * The listeners live from OnEnabled to OnDisabled, and joining a custom room closes the mail.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>One mail: its text, its goods, and what can be done with it.</summary>
public sealed class NewMailInfoPanel : GUIPopupWindow<MailInfo>
{
    [FromTemplate] private UILabel m_labelTitle = null!, m_labelContent = null!, m_labelReason = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private CommonGiftItem[] m_Gift = [];
    [FromTemplate] private SceneObject m_gifts = null!, m_fetchAction = null!, m_deleteAction = null!;
    [FromTemplate] private UIGrid m_buttons = null!;

    private static NewMailManager Manager => ClientContext.NewMailManager;

    public void Show(MailInfo mail) => Push(mail);

    /// <summary>The goods' window covers this one; afterwards it is filled anew.</summary>
    public void OnFetchMail() => Manager.FetchOneMail(ActiveData);

    /// <summary>
    /// CloseActive hands back the mail it closes, so the window is gone before the request is sent.
    /// </summary>
    public void OnDeleteMail() => Manager.RemoveOneMailRequest(CloseActive());

    public void OnClose()
    {
        CloseActive();
        if (MainUI.Screen.GUIDispatcher.NewMailWindow.IsAlive(out var page) && page.IsActive)
            page.RefreshRight(false);
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.JoinCustomRoom, OnJoinedRoom);
        EventManager.AddListener(EventID.ReceiveMailGift, ReceiveGift);
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.JoinCustomRoom, OnJoinedRoom);
        EventManager.SafeRemoveListener(EventID.ReceiveMailGift, ReceiveGift);
    }

    protected override void Fill(MailInfo mail)
    {
        m_labelTitle.Text = Texts.Expand(mail.title);
        m_labelContent.Text = Texts.Expand(mail.content);
        InitGifts(mail);
        m_fetchAction.SetActive(mail.HasOpenGifts);
        // At most one of the two buttons shows: open goods must be claimed before the mail can be
        // deleted, and an announcement without open goods offers neither.
        m_deleteAction.SetActive(!mail.HasOpenGifts && !mail.IsNotice());
        m_buttons.Reposition();
        m_scrollView.ResetPosition();
    }

    private void InitGifts(MailInfo mail)
    {
        m_gifts.SetActive(mail.attachment.Count > 0);
        m_labelReason.Text = mail.GetReason();
        // Slots are reused between mails, so the spare ones must be hidden: with two goods, slots
        // 0 and 1 are filled and the rest switched off.
        foreach (var (index, slot) in m_Gift.Index())
        {
            slot.SetActive(index < mail.attachment.Count);
            if (index < mail.attachment.Count)
                InitOneGift(slot, mail.attachment[index], mail.status);
        }
    }

    private static void InitOneGift(CommonGiftItem slot, Attachment gift, int status)
    {
        slot.Init(gift.goodsId, gift.count);
        slot.SetState(isLocked: false, isTaken: status == MailInfo.Claimed);
    }

    /// <summary>The list may have come anew since this mail was opened, so the window marks its own.</summary>
    private void ReceiveGift(Dictionary<string, object?>? args)
    {
        // Both id and source must match, since the manager looks up the two lists separately by
        // id. Null args make the id comparison false, so the second lookup isn't reached.
        if (m_activeWindowHandle == null || !ActiveData.id.Equals(args?["id"]) || !ActiveData.isOstrel.Equals(args["isostrel"]))
            return;
        ActiveData.status = MailInfo.Claimed;
        Fill(ActiveData);
    }

    private void OnJoinedRoom(Dictionary<string, object?>? args) => CloseActive();
}
