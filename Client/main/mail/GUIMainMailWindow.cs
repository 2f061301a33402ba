namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A page for lists of mails that scripts put together. The player's own list is on <see cref="GUINewMailWindow"/>.</summary>
public sealed class GUIMainMailWindow : GUIMainAbstractWindow
{
    private const int AboutMailText = 100011;

    [FromTemplate] private NewMailSysItem m_row = null!;
    [FromTemplate] private GUIMailActions m_actions = null!;
    [FromTemplate] private SceneObject m_no_mail_tip = null!;

    private CellList<NewMailSysItem>? m_items;

    protected override bool HasHelp => true;

    public void OnMailListCompleted(List<MailInfo>? mails)
    {
        var newestFirst = (mails ?? []).OrderByDescending(mail => mail.startTime).ToList();
        m_no_mail_tip.SetActive(newestFirst.Count == 0);
        m_actions.Show(newestFirst);
        (m_items ??= new(m_row.SceneObject)).Fill(newestFirst, (row, mail) => row.InitWithMailInfo(mail));
    }

    /// <summary>As a click on its row does; nothing for a mail that isn't listed.</summary>
    public void OpenMail(MailInfo mail)
    {
        if ((m_items?.Shown ?? []).FirstOrDefault(row => row.GetMailInfo() == mail).IsAlive(out var row))
            row.OnClick();
    }

    public void ShowMail(MailInfo mail) => MainUI.Screen.MailInfoPanel.Show(mail);

    public override void OnClickHelp() => OnCheckAboutMail();

    private static void OnCheckAboutMail() => MainUI.Screen.DialogWindow.ShowMessage(Texts.Get(AboutMailText));
}
