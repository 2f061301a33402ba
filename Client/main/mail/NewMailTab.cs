/*
 * Keeps the tab's badge equal to the unread mails plus unread invitations, recounting on each
 * MAILREDUPDATE while enabled.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Counts what the player hasn't read yet, mails and invitations.</summary>
public sealed class NewMailTab() : GUIMainWindowTab(GUIWindowType.Mail)
{
    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        EventManager.AddListener(EventID.MAILREDUPDATE, UpdateMailRed);
        // The event reports only later changes, so the first count is made by hand.
        UpdateMailRed(null);
    }

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.MAILREDUPDATE, UpdateMailRed);

    protected override void OnActivated()
    {
        base.OnActivated();
        MainTracking.Menu(CustomEvent.panel_mail_click, Unread > 0 ? MainTracking.Yes : MainTracking.No);
    }

    private static int Unread => ClientContext.NewMailManager.GetUnreadMailCount() + NoticeUtils.NoticeMails.Count(notice => !notice.isRead);

    private void UpdateMailRed(Dictionary<string, object?>? args)
    {
        // Only requests deletion of mails older than 30 days; they still count until removed.
        // Removal raises MAILREDUPDATE and leads back here, where the manager skips mails already
        // being deleted.
        ClientContext.NewMailManager.DeleAllOutTimeMail();
        SetBadge(Unread);
    }
}
